/// A part of a foe on which blows ring hollow, to tell heroes that he must be hit elsewhere. If a blow also meets a place that he feels, only that counts.
/// A part on his body is detached as it wakes, so that blows on it don't count as blows on him, and then follows him; a part elsewhere stays there.
public class RingsHollow : Behaviour
{
    const float Late = 0.1f, Rest = 0.3f;                       // seconds from a blow until it rings; seconds between two

    [Needed] public AI2DController whose;
    public string answer = "";                                  // clip that he plays in reply, between two of his attacks
    public Animator ownAnimator;                                // for a part that fights apart from him: it plays the reply at any time

    Vector3? beside;                                            // where the part is on his body; null if it is elsewhere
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
        if (Get<HintWhenBlocked>().Is(out var hint)) hint.TellWhomItStopped(hero.Object);       // a hint on how to deal with this part
        else whose.Fight.TellOfBlock(hero.Object);
        if (answer == "") yield break;
        if (ownAnimator != null) ownAnimator.CrossFade(answer, 0.1f);
        else if (whose.stateMachine.IsStateActive(StateNames.AfterAttack)) whose.AnimatorCrossFade(answer, 0.1f);
    }
}
