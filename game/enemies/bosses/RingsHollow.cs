/// A part of somebody on which blows ring hollow: it tells heroes that he feels them elsewhere. A blow that also meets such a place counts there alone.
/// One on his body leaves it as soon as it wakes, so that no blow takes it for him, and goes where he goes; one elsewhere stays there.
public class RingsHollow : Behaviour
{
    const float Late = 0.1f, Rest = 0.3f;                       // seconds from a blow until it rings, and between two

    [Needed] public AI2DController whose;
    public string answer = "";                                  // that his animator shows, between two of his attacks
    public Animator ownAnimator;                                // of a part that fights apart from him: shows it at any time

    Vector3? beside;                                            // him
    float quietUntil, lifeBefore;

    public override void OnWake()
    {
        if (GetAbove<AI2DController>() != whose) return;
        beside = Transform.LocalPosition;
        Transform.SetParent(null);
    }

    public override void OnPhysicsStep()
    {
        if (whose == null) TavikGameObject.Destroy(Object);
        else if (beside is { } place) (Transform.Position, Transform.Angle) = (whose.Transform.PointToWorld(place), whose.Transform.Angle);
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
        if (Get<HintWhenBlocked>().Is(out var hint)) hint.TellWhomItStopped(hero.Object);       // what to do about this part
        else whose.Fight.TellOfBlock(hero.Object);
        if (answer == "") yield break;
        if (ownAnimator != null) ownAnimator.CrossFade(answer, 0.1f);
        else if (whose.stateMachine.IsStateActive(StateNames.AfterAttack)) whose.AnimatorCrossFade(answer, 0.1f);
    }
}
