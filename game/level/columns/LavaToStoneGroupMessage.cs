/// <summary>
/// Sent by `LavaToStoneFan` and `KeepsCold`; the column's current state decides whether it freezes.
/// </summary>
public enum LavaToStoneGroupMessage { Stoned = 0 }
