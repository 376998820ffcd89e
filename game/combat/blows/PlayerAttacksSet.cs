/// A hero's row of blows in one situation. The later ones may have to be earned on the combo meter.
public class PlayerAttacksSet : AttacksSet
{
    public string Name = "";
    public PlayerAttackSetType type;
    public PlayerAttack[] attacks = [];
    public float timeBeforeResetCombo = 5;              // seconds

    [NotStored] public int currentAttackIndex;
    [NotStored] public Routine lastResetCoroutine;
    internal Action reset;

    /// Returns how many of the blows are unlocked.
    public int GetAttacksLenght(Custom2DController controller)
    {
        int count = 0;
        foreach (var attack in attacks)
            if (IsUnlocked(attack, controller)) count++;
        return count;
    }

    public PlayerAttack GetLastAttack(Custom2DController controller) => GetAttackAtIndex(controller, GetAttacksLenght(controller) - 1);

    /// The index counts only unlocked blows. The very first blow is used where there is none at that index.
    public PlayerAttack GetAttackAtIndex(Custom2DController controller, int index)
    {
        foreach (var attack in attacks)
            if (IsUnlocked(attack, controller) && index-- == 0) return attack;
        return attacks[0];
    }

    static bool IsUnlocked(PlayerAttack attack, Custom2DController controller) => !GlobalGameplayManager.singleton.Is(out var manager)
        || manager.GetUnlockedComboThresholdCount(controller.GetIdPlayerUI_ID()) >= attack.comboMeterThresholdCountNeeded;
}

/// Stored data and animators use these numbers.
public enum PlayerAttackSetType
{
    Stand = 0, Moving = 1, Slide = 2, Up = 3, Air = 4, Special = 5, Crush = 6, AirUp = 7, StandHeavy = 8, UpHeavy = 9, AirHeavy = 10,
    FlyModeAttack = 11, DuringSlideAttack = 12, HeavyDown = 13, Ultimate = 14,
}
