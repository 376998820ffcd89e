using Brondelix.Content;
using static ReconstructionItem.ReconstructionObjectType;

/// A boss who puts himself together out of things that lie about, and falls apart again.
public class MadeOfPieces : GroundFoeTest
{
    const float Life = 9;

    static SceneObject Shape(SceneObject next = null, SceneObject spare = null, int clogs = 2)
    {
        var kind = Kind<EnemyGroundStateMachine_Boss_HV>();
        Transform Bone(string name, float y) => new SceneObject(name, kind.Get<AI2DController>().graphics.Transform).At(0, y).Transform;
        return kind.Tuned<EnemyGroundStateMachine_Boss_HV>(m =>
        {
            m.enemyReconstruction.spineBonesAndTargetType =
            [
                new() { bone = Bone("Neck", 8), typeOfItems = Head, spare = spare },
                new() { bone = Bone("Feet", 1), typeOfItems = Small_RandomPlace, numberOfNeededObjects = clogs },
                new() { bone = Bone("Tail", 4), typeOfItems = Weapon, numberOfNeededObjects = 0 },
            ];
            (m.enemyDeconstruction.delayBeforeReconstruction, m.enemyDeconstruction.newObjectToContruct) = (1, next);
        });
    }

    static SceneObject PieceOf(ReconstructionItem.ReconstructionObjectType type) => SceneBuilding.Template(type.ToString()).With<RigidBody>(b => b.GravityScale = 5)
        .With<CircleCollider>().OnLayer(Layers.Projectile).With<GoToTargetObject>(g => (g.shouldDestroy, g.autoTouchTargetAfter) = (false, 0.5f)).With<ReconstructionItem>(p => (p.type, p.solidColliders) = (type, [p.Get<Collider>()]));

    static ReconstructionItem Lying(float x, ReconstructionItem.ReconstructionObjectType type) => EngineObject.Copy(PieceOf(type), new(x, 2, 0), Quaternion.Identity).Get<ReconstructionItem>();

    AI2DController Comes(SceneObject kind)
    {
        foes.Add(EngineObject.Copy(kind, new(30, 0, 0), Quaternion.Identity).Get<AI2DController>());
        return foes[^1];
    }

    void Hurt(AI2DController boss, float damage) => boss.Fight.ReceivedDamageFromTrigger(
        new() { colliderTransform = hero.Transform }, new(damage, 0, default, 0, null, hero.Fight, false, "", ""), hero.Object, true, true);

    [Fact]
    public void HeFightsOnceCompleteAndIsReplacedByHisNextShape()
    {
        var next = Shape();
        ReconstructionItem head = Lying(60, Head), clog = Lying(-60, Small_RandomPlace), fist = Lying(0, Weapon);
        var boss = Comes(Shape(next));
        Wait(1);
        Assert.Equal((true, false), (head.reachedTarget, fist.reachedTarget));
        Assert.True(boss.IsIn(EnemyReconstruction.StateName));
        Hurt(boss, 2);
        Assert.Equal(Life, boss.HealthManager.CurrentLife);

        var late = Lying(80, Small_RandomPlace);                // the boss needs two clogs, and this is the second one
        Until(() => boss.IsIn(StateNames.NormalMoveState), 4);
        Assert.Equal((true, true, false), (clog.reachedTarget, late.reachedTarget, fist.reachedTarget));
        Hurt(boss, 2);
        Assert.Equal(Life - 2, boss.HealthManager.CurrentLife);

        Wait(0.5f);
        Hurt(boss, Life);
        Assert.Equal(1, Until(() => boss == null), 0.1f);
        var heir = Scenes.FindAll<AI2DController>().Single(each => each.Get<EnemyGroundStateMachine_Boss_HV>() != null);
        Until(() => heir.IsIn(StateNames.NormalMoveState), 4);
        Assert.Equal(Life, heir.HealthManager.CurrentLife);
        Assert.Same(heir.Transform, head.GetAbove<AI2DController>().Transform);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ALostPieceComesBack(bool onItsWay)
    {
        Lying(-60, Small_RandomPlace);
        Lying(-50, Small_RandomPlace);
        var head = Lying(140, Head);
        if (!onItsWay) TavikGameObject.Destroy(head.Object);
        var boss = Comes(Shape(spare: PieceOf(Head)));
        Wait(0.1f);
        if (onItsWay) TavikGameObject.Destroy(head.Object);
        Until(() => boss.IsIn(StateNames.NormalMoveState), 4);
    }
}
