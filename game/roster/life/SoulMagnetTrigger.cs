/// An area around a hero who has learned to attract souls. Souls inside it fly to that hero.
public class SoulMagnetTrigger : AttractionTrigger
{
    readonly List<DeadSoul> deadSoulList = new();
    SoulMagnetSkill soulSkill;
    float soulGrowUpSpeed;

    public override void OnStart() => InitSkillTrigger();

    public override void InitSkillTrigger()
    {
        base.InitSkillTrigger();
        if (GlobalParam.SkillList == null) return;       // some scenes load no list of skills
        if (soulSkill == null) soulSkill = SkillList.GetSkill(SkillType.soulMagnet) as SoulMagnetSkill;
        InitSoulTrigger();
    }

    public void InitSoulTrigger()
    {
        if (soulSkill == null) TavikDebug.DebugLogError("SOUL MAGNET SKILL NOT FOUND ON SKILL LIST");
        else if (soulSkill.SkillIsUnlock || CheckSkillIsUnlocked(SkillType.soulMagnet))
        {
            CheckSkillUpdate();
            circleCollider.radius = colliderRadius;
            triggerValueInitialize = true;
        }
    }

    public override void CheckSkillUpdate() => soulGrowUpSpeed = soulSkill.soulGrowUpSpeed;

    public override void OnTriggerEnter(Contact contact)
    {
        if (!triggerValueInitialize || !layers.Has(contact.Other.Layer) || !contact.Other.GetAbove<DeadSoul>().Is(out var soul) || deadSoulList.Contains(soul)) return;
        soul.timeToScale = soulGrowUpSpeed;
        deadSoulList.Add(soul);
    }

    public override void OnFrame()
    {
        if (controller.IsDead) deadSoulList.Clear();                                // or the souls would follow the beaten hero into a gap
        deadSoulList.RemoveAll(static soul => soul == null || !soul.Object.Active); // a soul that is back in the pool will belong to another hero
        foreach (var soul in deadSoulList) soul.Transform.Position = NextMoveToPlayerController(soul.Transform.Position) with { Z = soul.Transform.Position.Z };
    }

    public override void OnDisabled() => deadSoulList.Clear();
}
