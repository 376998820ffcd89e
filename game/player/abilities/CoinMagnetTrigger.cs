/// Coins in this circle fly to the hero, if he had learned the skill before he came into the level.
public class CoinMagnetTrigger : AttractionTrigger
{
    public CoinMagnetSkill magnetSkill;
    public SceneObject VFXObject;               // shown while coins are on their way

    readonly List<CoinCollectible> collectiblesList = new();

    public override void OnStart() => InitSkillTrigger();

    public override void InitSkillTrigger()
    {
        base.InitSkillTrigger();
        if (magnetSkill == null && GlobalParam.SkillList == null) return;       // some scenes have no list of skills: that is no error
        if (magnetSkill == null) magnetSkill = SkillList.GetSkill(SkillType.coinMagnet) as CoinMagnetSkill;
        if (magnetSkill == null) TavikDebug.DebugLogError("COIN MAGNET SKILL NOT FOUND ON SKILL LIST");
        else if (magnetSkill.SkillIsUnlock || CheckSkillIsUnlocked(SkillType.coinMagnet))
        {
            CheckSkillUpdate();
            if (circleCollider != null) (circleCollider.radius, triggerValueInitialize) = (colliderRadius, true);
        }
    }

    public override void CheckSkillUpdate() => (colliderRadius, attractionForce) = (magnetSkill.triggerRadius, magnetSkill.attractionForce);

    public override void OnTriggerEnter(Contact contact) => Attract(contact);

    /// Tries again, because a coin that has only just burst out beside the hero can't be pulled yet.
    public override void OnTriggerStay(Contact contact) => Attract(contact);

    void Attract(Contact contact)
    {
        if (!triggerValueInitialize || !layers.Has(contact.Other.Layer) || !contact.Other.Get<CoinCollectible>().Is(out var coin)) return;
        if (!coin.IsCoin || !coin.IsInit || !coin.CanMagnetize || collectiblesList.Contains(coin)) return;
        collectiblesList.Add(coin);
        coin.AttrackToPlayer(controller);
    }

    public override void OnFrame()
    {
        if (VFXObject != null) VFXObject.Active = collectiblesList.Count > 0;
        for (int i = collectiblesList.Count - 1; i >= 0; i--)
        {
            var coin = collectiblesList[i];
            if (coin != null && coin.Object.ActiveInHierarchy && coin.CanMagnetize && coin.IsInit) continue;
            collectiblesList.RemoveAt(i);
            if (coin != null) coin.StopPlayerAttaction();
        }
    }
}
