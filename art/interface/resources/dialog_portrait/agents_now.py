from agents import agents

agents('', 260, 290, 14, 7)
