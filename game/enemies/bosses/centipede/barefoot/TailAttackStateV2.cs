/// The barefoot Centipede stamps on the given third of the arena. Blows can hurt his foot only while it is stuck in the ground.
public class TailAttackStateV2 : TailStrikeState
{
    public enum AttackType { Left = 0, center = 1, right = 2 }

    /// A hero who stands in the zone is struck with this attack.
    public class AttackTypeAndZone
    {
        public AttackType type;
        public Collider zone;
    }

    const int PullOutsBeforeHint = 2;                           // the hint is shown when the foot hasn't got stuck for this many strikes in a row

    [HintName] public string hintID = "";                       // says that the foot gets stuck where nobody stands

    AttackStateParam attackParam;
    int pullOutCount;

    public override void GetTransitionParam(object param)
    {
        if (param is AttackStateParam given) attackParam = given;
    }

    public override void Enter()
    {
        int third = attackParam.attackIndex;
        Show("AttackIndex", controller.GetSpriteDirection() > 0 ? third : (int)AttackType.right - third);       // when he is mirrored, left and right change places
        controller.AnimatorCrossFade("Attack", 0.3f);
        Fight.shrugsOffBlows = true;
        base.Enter();
    }

    protected override void OnStuck() => (Fight.shrugsOffBlows, pullOutCount) = (false, 0);

    protected override void PullOut()
    {
        base.PullOut();
        if (++pullOutCount % PullOutsBeforeHint == 0 && controller.ClosestHero.Is(out var hero) && PlayerUI.Current.Is(out var hud)) hud.ApplyHint(hintID, 5, hero.PlayerInput, about: controller.Transform);
    }

    public override void Exit()
    {
        Fight.attackColliders.attackCol.Enabled = Fight.shrugsOffBlows = false;
        base.Exit();
    }
}
