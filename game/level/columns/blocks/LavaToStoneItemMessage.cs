public enum LavaToStoneItemMessage { hit = 0, Stoned = 1 }
