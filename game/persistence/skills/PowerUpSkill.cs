/// A hero's power, with its upgrades.
public class PowerUpSkill : BaseSkill
{
    public int avatarSpawnCount = 14;
    public float avatarDistanceRatio = 1;
    public PowerUpUpdateData[] updateData = [];

    public override bool HaveUpdate => true;

    /// True even for an upgrade that is owned already.
    public override bool CanUpdagreUpdate(int upgrade, bool checkKeyCost) => UpgradeData(upgrade) is { } data && SkillIsUnlock
        && (!checkKeyCost || Purse.GetAvalaibleKeysCount() >= data.updateKeyCost) && SkillList.GetSkillUpgradeLevel(skillType) >= upgrade - 1;

    public override void UnlockUpgrade(int upgrade)
    {
        if (UpgradeData(upgrade) is { } data) Buy(upgrade, data.updateKeyCost);
    }

    public override int GetSkillCost(int upgrade) => upgrade == 0 ? keyCost : UpgradeData(upgrade)?.updateKeyCost ?? -1;
    public override string GetAdditionalDescription(int upgrade) => upgrade == 0 ? skillAdditionalDescription : UpgradeData(upgrade)?.upgradeAdditionalDescription ?? "";

    /// Null for an upgrade that doesn't exist.
    public (int Count, float DistanceRatio)? AvatarsAt(int level) => level == 0 ? (avatarSpawnCount, avatarDistanceRatio)
        : level > 0 && level <= updateData.Length ? (updateData[level - 1].avatarSpawnCount, updateData[level - 1].avatarDistanceRatio) : null;

    PowerUpUpdateData UpgradeData(int upgrade)
    {
        if (upgrade >= 1 && upgrade <= updateData.Length) return updateData[upgrade - 1];
        TavikDebug.DebugLogError("PowerUpSkill : Try to access to a undefined upgrade");
        return null;
    }
}

public class PowerUpUpdateData : SkillUpdateData
{
    [I2Term] public string upgradeAdditionalDescription = "";
    public int avatarSpawnCount = 10;
    public float avatarDistanceRatio = 1;
    public float borrakOverrideDamage;
    public int borrakSlashCount = 50;
    public MinMaxRange borrakSlashMinMaxScale = new(1, 1);
    public string upgradeVFX = "", additionalUpgradeVFX = "";
}
