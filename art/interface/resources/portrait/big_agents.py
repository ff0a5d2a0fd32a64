from agents import agents

agents('big_portrait_', 260, 380, 14, 7)
