// later: buying its upgrades.
public class PowerUpSkill : BaseSkill
{
    public PowerUpUpdateData[] updateData = [];
}

// later: its cost, and what else it changes.
public class PowerUpUpdateData
{
    public string upgradeVFX = "", additionalUpgradeVFX = "";
}
