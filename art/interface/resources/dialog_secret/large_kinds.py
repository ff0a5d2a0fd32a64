from haunt import medals

medals(160)
