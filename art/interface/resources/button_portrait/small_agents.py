from agents import agents

agents('small_', 48, 58, 6, 3.4)
