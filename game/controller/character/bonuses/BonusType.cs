/// What a pick-up gives. Stored data uses these numbers.
public enum BonusType
{
    Life = 0, Damage = 1, Invincibility = 2, SwapPlayers = 3, Speed = 4, Gravity = 5, Size = 6, PowerUp = 7, DamageReceiveMultiplier = 8,
    CheckpointActivation = 9,
}
