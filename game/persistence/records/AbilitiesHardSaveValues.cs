/// Abilities that all heroes have learned for good.
public class AbilitiesHardSaveValues
{
    public class GlobalAbilities
    {
        public enum GlobalAbilitiesType { airDash = 0 }

        public bool airDashUnlocked;
        public bool coinMagnetUnlocked, ghostModeUnlocked, powerUpUnlocked, regenerationUnlocked, sceneryMaskUnlocked, soulMagnetUnlocked;      // unused, but part of the save file

        public bool GetGlobalAbility(GlobalAbilitiesType type) => type == GlobalAbilitiesType.airDash && airDashUnlocked;

        public void SetGlobalAbility(GlobalAbilitiesType type, bool value)
        {
            if (type == GlobalAbilitiesType.airDash) airDashUnlocked = value;
        }
    }

    public GlobalAbilities globalAbilities = new();
}
