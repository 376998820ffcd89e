/// A rooted enemy makes one of its attacks, for as long as the clip lasts.
public class StaticEnemyAttack : StaticEnemyState
{
    bool startedAttackAnim;

    public override bool IsStrike => true;

    public override void Enter()
    {
        startedAttackAnim = false;
        FaceHero();
        Fight.HitSomethingThisAttack = false;
        Fight.ChooseAttack(IsHeroClose ? 0 : -1, (int)EnemyAttackSetType.Normal, true);
        SetTrigger("PerformAttack");
        base.Enter();
    }

    bool IsHeroClose => controller.ClosestHero.Is(out var hero) && MathF.Abs(PlaceOf(hero).X - Position.X) < Machine.closeRange;

    public override void FixedUpdateState()
    {
        bool plays = IsPlayingTag("Attack");
        startedAttackAnim |= plays;
        if (startedAttackAnim && !plays) GoTo(StateNames.FightGeneral);
        else base.FixedUpdateState();
    }

    public override void ReceiveMessage(Enum enumValue, object value) => ShootIfAsked(enumValue, value);

    public override void Exit()
    {
        if (Fight.attackColliders.attackCol.Is(out var edge)) edge.Enabled = false;
        base.Exit();
    }
}
