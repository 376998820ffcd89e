/// A part of somebody on which blows ring hollow: it tells heroes that he feels them elsewhere. A blow that also meets such a place counts there alone.
/// It leaves him as soon as it wakes, so that no blow takes it for him, and goes where he goes.
public class RingsHollow : Behaviour
{
    const float Late = 0.1f, Rest = 0.3f;                       // seconds from a blow until it rings, and between two

    [Needed] public AI2DController whose;
    public string answer = "";                                  // that his animator shows, between two of his attacks

    Vector3 beside;
    float quietUntil, lifeBefore;

    public override void OnWake()
    {
        beside = Transform.Position - whose.Transform.Position;
        Transform.SetParent(null);
    }

    public override void OnPhysicsStep()
    {
        if (whose == null) TavikGameObject.Destroy(Object);
        else Transform.Position = whose.Transform.Position + beside;
    }

    public override void OnTriggerEnter(Contact contact)
    {
        if (Clock.Now < quietUntil || whose == null || !whose.IsOnAndActive || whose.IsDead || !contact.Other.Get<FightCollider>().Is(out var blow) || blow.FightComp is not PlayerFight hero) return;
        (quietUntil, lifeBefore) = (Clock.Now + Rest, whose.HealthManager.CurrentLife);
        Run(Ring(hero, contact.Other.GetCenter()));
    }

    IEnumerator<Wait> Ring(PlayerFight hero, Vector2 at)
    {
        yield return Wait.Seconds(Late);
        if (whose == null || hero == null || whose.HealthManager.CurrentLife < lifeBefore) yield break;
        FxSpawner.SpawnFx(GlobalFxReferences.Current.hitByPlayerDefendFx, at.At(0), null);
        Audio.Fire(GlobalGameParam.singleton.enemy_Hit_Defend_IA_Sound, Object);
        whose.Fight.TellOfBlock(hero.Object);
        if (answer != "" && whose.stateMachine.IsStateActive(StateNames.AfterAttack)) whose.AnimatorCrossFade(answer, 0.1f);
    }
}
