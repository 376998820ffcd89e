/// A hard part of a foe: a blow on it rings hollow, which tells players to hit him elsewhere. If the same blow also hurts him, nothing rings.
/// If the part is on his body, it is detached at the start, so that blows on it don't count as blows on him. From then on it follows him.
public class RingsHollow : Behaviour
{
    const float RingDelay = 0.1f, RingInterval = 0.3f;          // seconds from a blow until it rings; seconds after a blow in which no other blow rings

    [Needed] public AI2DController boss;
    public string replyClip = "";                               // clip that he plays in reply, between two of his attacks
    public Animator ownAnimator;                                // if set, this animator of the part plays the reply at once, and the boss doesn't play it

    Vector3? offset;                                            // where the part is on his body; null if it is elsewhere
    float quietUntil, lifeBefore;

    public override void OnWake()
    {
        if (GetAbove<AI2DController>() != boss) return;
        offset = Transform.LocalPosition;
        Transform.SetParent(null);
    }

    public override void OnPhysicsStep()
    {
        if (boss == null) TavikGameObject.Destroy(Object);
        else if (offset is { } place) (Transform.Position, Transform.Angle) = (boss.Transform.PointToWorld(place), boss.Transform.Angle);
    }

    public override void OnTriggerEnter(Contact contact)
    {
        if (Clock.Now < quietUntil || boss == null || !boss.IsOnAndActive || boss.IsDead || !contact.Other.Get<FightCollider>().Is(out var blow) || blow.FightComp is not PlayerFight hero) return;
        (quietUntil, lifeBefore) = (Clock.Now + RingInterval, boss.HealthManager.CurrentLife);
        Run(Ring(hero, contact.Other.GetCenter()));
    }

    IEnumerator<Wait> Ring(PlayerFight hero, Vector2 at)
    {
        yield return Wait.Seconds(RingDelay);
        if (boss == null || hero == null || boss.HealthManager.CurrentLife < lifeBefore) yield break;
        FxSpawner.SpawnFx(GlobalFxReferences.Current.hitByPlayerDefendFx, at.WithZ(0), null);
        Audio.Fire(GlobalGameParam.singleton.enemy_Hit_Defend_IA_Sound, Object);
        if (Get<HintOnBlockedHits>().Is(out var hint)) hint.CountBlockedHit(hero.Object);       // a hint on how to deal with this part
        else boss.Fight.AnnounceBlock(hero.Object);
        if (replyClip == "") yield break;
        if (ownAnimator != null) ownAnimator.CrossFade(replyClip, 0.1f);
        else if (boss.stateMachine.IsStateActive(StateNames.AfterAttack)) boss.AnimatorCrossFade(replyClip, 0.1f);
    }
}
