from haunt import medals

medals(80, ('', '_off'))
