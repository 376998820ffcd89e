// Shows a character's bonuses. When a player changes to another character, the new character gets the bonuses.
public partial class Custom2DController
{
    readonly List<BonusGraphic> currentBonusGraphics = new();   // one of each kind at most

    public void SecureAddGraphicBonus(BonusGraphic bonusGraphic)
    {
        if (bonusGraphic is null) return;
        foreach (var old in currentBonusGraphics)
            if (old.type == bonusGraphic.type) EndOfGraphicBonus(old);
        ForgetBonusGraphics(bonusGraphic.type);
        currentBonusGraphics.Add(bonusGraphic);
    }

    public void EndOfGraphicBonus(BonusGraphic bonusGraphic)
    {
        if (bonusGraphic is not null && bonusGraphic.currentGraphic != null) bonusGraphic.currentGraphic.Send("Bypass");
    }

    void EndBonusGraphics()
    {
        foreach (var graphic in currentBonusGraphics) EndOfGraphicBonus(graphic);
    }

    void ForgetBonusGraphics(BonusType type)
    {
        for (int i = currentBonusGraphics.Count - 1; i >= 0; i--)
            if (currentBonusGraphics[i].type == type) currentBonusGraphics.RemoveAt(i);
    }

    public void TransferBonusToOtherController(Custom2DController otherController, bool removeCurrentBonuses)
    {
        if (otherController == null) return;
        try { EffectiveTransferBonus(otherController, removeCurrentBonuses); }
        catch (Exception error) { TavikDebug.DebugLogError("Error TransferBonusToOtherController " + error.Message); }
    }

    public void EffectiveTransferBonus(Custom2DController otherController, bool removeCurrentBonuses)
    {
        PassBonusOn(otherController, BonusType.Damage, damageBonusRatio);
        PassBonusOn(otherController, BonusType.DamageReceiveMultiplier, damageReceiveBonusRatio);
        PassBonusOn(otherController, BonusType.Invincibility, 1);
        PassBonusOn(otherController, BonusType.Gravity, gravityBonusRatio);
        PassBonusOn(otherController, BonusType.Speed, speedBonusRatio);
        PassBonusOn(otherController, BonusType.Size, sizeBonusRatio.value);
        foreach (var graphic in currentBonusGraphics)
        {
            if (removeCurrentBonuses) EndOfGraphicBonus(graphic);
            otherController.SecureAddGraphicBonus(BonusGraphic.Spawn(graphic.graphicPrefab, graphic.type, otherController, GetRemainingTime(graphic.type)));
        }
        if (!removeCurrentBonuses) return;
        currentBonusGraphics.Clear();
        ForgetBonusTimes();                                     // each bonus ends by itself in the next frame
    }

    void PassBonusOn(Custom2DController other, BonusType type, float value)
    {
        float left = GetRemainingTime(type);
        if (left > 0) other.ReceiveBonus(type, value, left, currentBonusGraphics.Find(each => each.type == type), false);
        else ForgetBonusGraphics(type);
    }
}
