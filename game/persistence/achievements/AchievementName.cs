/// What players can achieve. Saves contain these numbers.
public enum AchievementName
{
    GameEnding = 0, SC1Complete = 1, SkullCanyonCompleted = 2, TaoistTempleCompleted = 3, UnderworldCompleted = 4, FlammingMountainCompleted = 5,
    KillLadyWithe = 6, PickUp100Coins = 7, ThousandCoins = 8, AllSkins = 9, MaxGlidingDistance = 10, SpeedRun = 11, AnyPowerUp = 12,
    ControlFreak = 13, Combo = 14, Undying = 15, WallJump = 16, AllKeys = 17,
}
