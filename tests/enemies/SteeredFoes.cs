using Brondelix.Content;
using static EnemyAttackSetType;

/// The test steers an enemy, as a hero who rides it would.
public class SteeredFoes : GroundFoeTest
{
    /// A simple state for the steered foe: in each frame, it only checks whether the buttons start an attack.
    class Obeying : EnemyGroundControlledNormalMovement
    {
        public override void UpdateState() => Fight.ControlledAttacksCheck();
    }

    AI2DController foe;

    EnemyGroundLoopAttackState Loop => foe.Get<EnemyGroundStateMachine>().loopAttack;

    void Steer(Action<AI2DController, EnemyFight, EnemyGroundStateMachine> set, params EnemyAttackSetType[] sets)
    {
        foe = Spawn(sets.Aggregate(Kind(set), (kind, type) => kind.Attacks(type, new EnemyAttack())), 80);
        foe.stateMachine.rootState.AddChild(new Obeying { dashCooldown = 1 }, [StateNames.NormalMovement]);
        foe.stateMachine.GetState(StateNames.NormalMovement).Init();
        foe.InitDodgeTimer(1);
        foe.ResetDodgeTimer();
        Wait(1.5f);
        foe.isControlled = true;
    }

    void Push(InputType button, float x = 0, float y = 0)
    {
        (foe.inputHandler.data.horizontal, foe.inputHandler.data.vertical) = (x, y);
        foe.inputHandler.SetInputValue(button, true);
        GameLoop.RunFrame(1 / 60.0);
        foe.inputHandler.SetInputValue(button, false);
    }

    [Theory]
    [InlineData(0, 0.7f, false, Normal)]
    [InlineData(0, 0.71f, false, Up)]
    [InlineData(1, -0.8f, false, Down)]
    [InlineData(-0.9f, 0, false, EnemyAttackSetType.Moving)]
    [InlineData(-0.9f, 0, true, MovingOtherSide)]
    [InlineData(0.9f, 0, true, EnemyAttackSetType.Moving)]
    [InlineData(-0.5f, 0, true, OtherSide)]
    [InlineData(0.5f, 0, true, Normal)]
    public void TheStickChoosesTheAttacks(float x, float y, bool neverTurns, EnemyAttackSetType chosen)
    {
        Steer((_, fight, _) => fight.noFlipAttackType = neverTurns, Up, Down, EnemyAttackSetType.Moving, MovingOtherSide, OtherSide);
        Push(InputType.attack, x, y);
        Assert.Equal((StateNames.Attack, (int)chosen), (StateOf(foe), foe.FightE.CurrentAnimAttackSetIndex));
    }

    [Theory]
    [InlineData(InputType.attack, "", StateNames.Attack, 8)]                // this foe has no separate attacks for up or sideways, so the stick's direction doesn't matter
    [InlineData(InputType.attackHold, "", StateNames.NormalMovement, 0)]
    [InlineData(InputType.attackHold, "auto combo", StateNames.Attack, 8)]
    [InlineData(InputType.heavyAttack, "", StateNames.NormalMovement, 0)]
    [InlineData(InputType.heavyAttack, "potman", StateNames.Attack, 20)]
    [InlineData(InputType.specialAttackHold, "", StateNames.Attack, 30)]
    [InlineData(InputType.select, "", StateNames.NormalMovement, 0)]        // foes have no action for this button, so nothing happens
    [InlineData(InputType.powerUp, "", StateNames.NormalMovement, 0)]
    [InlineData(InputType.powerUp, "shield", StateNames.Defend, 0)]
    public void EachButtonUsesTheAbilitiesOfTheFoesKind(InputType button, string trait, string state, float damage)
    {
        SaveManager.GetSavedData().optionsGameValues.autoCombo = trait == "auto combo";
        Steer((body, fight, _) =>
        {
            body.Object.Attacks(Heavy, new EnemyAttack { damageValue = 20 });
            (fight.specialAttackSet.attacks, fight.randomlyDefend) = ([new() { damageValue = 30 }], trait == "shield" ? 1 : 0);
            if (trait == "potman") body.controllableType = ControllableType.HV;
        });
        Push(button, 1, 1);
        Assert.Equal((state, damage), (StateOf(foe), foe.FightE.CurrentAttack.damageValue));
    }

    [Fact]
    public void OnlySomeKindsCanStrikeInTheAir()
    {
        Steer(null);
        foe.SetPosition(new(80, 60, 0));
        Wait(0.3f);
        Push(InputType.attack);
        Assert.False(foe.IsIn(StateNames.Attack));
        foe.FightE.canControlledAttackInAir = true;
        Push(InputType.attack);
        Assert.True(foe.IsIn(StateNames.Attack));
    }

    [Fact]
    public void PushingTheStickDuringABlowTurnsTheNextOne()
    {
        Steer(null);
        float before = foe.GetSpriteDirection();
        Push(InputType.attack);
        foe.inputHandler.data.horizontal = -before;
        Wait(0.1f);
        foe.inputHandler.data.horizontal = 0;
        Assert.Equal((StateNames.Attack, before), (StateOf(foe), foe.GetSpriteDirection()));
        Until(() => !foe.IsIn(StateNames.Attack), 3);
        Assert.Equal(-before, foe.GetSpriteDirection());
    }

    [Fact]
    public void ABlowDoesntWaitForATurn()
    {
        Steer(null);
        float before = foe.GetSpriteDirection();
        foe.MeshDirectionChoose(-before, false, false, 1, true);
        Push(InputType.attack);
        Assert.Equal((StateNames.Attack, -before), (StateOf(foe), foe.GetSpriteDirection()));
        Wait(1);
        Assert.Equal(-before, foe.GetSpriteDirection());
    }

    static void Looping(AI2DController body, EnemyFight fight, EnemyGroundStateMachine machine) =>
        (fight.loopAttackActions, machine.loopAttack.minDuration, machine.loopAttack.maxDuration, machine.loopAttack.aimingBehavior) = ([new() { inputId = ActionId.Grab }], 1, 1, true);

    [Fact]
    public void ALongAttackLastsWhileItsButtonIsHeld()
    {
        Steer(Looping);
        foe.inputHandler.SetInputValue(InputType.grabHold, true);
        Wait(4);
        Assert.True(foe.IsIn(StateNames.LoopAttack) && Loop.CanStartOut());
        foe.inputHandler.SetInputValue(InputType.grabHold, false);
        Until(() => !Loop.CanStartOut(), 0.15f);
    }

    [Fact]
    public void HoldingTheButtonHoldsTheShield()
    {
        Steer((_, fight, _) => fight.randomlyDefend = 1);
        foe.inputHandler.SetInputValue(InputType.powerUpHold, true);
        Wait(3);
        Assert.True(foe.IsIn(StateNames.Defend));
        foe.inputHandler.SetInputValue(InputType.powerUpHold, false);
        Until(() => !foe.IsIn(StateNames.Defend), 0.2f);
    }

    [Fact]
    public void AnUnaimedLongAttackKeepsItsDirection()
    {
        Steer(Looping);
        Loop.aimingBehavior = false;
        Push(InputType.grab);
        Assert.False(foe.CanFlipCharacter);
        Until(() => !foe.IsIn(StateNames.LoopAttack), 4);
        Assert.True(foe.CanFlipCharacter);
    }

    [Theory]
    [InlineData(InputType.jump, true, StateNames.NormalMovement)]
    [InlineData(InputType.dashButton, true, StateNames.Dash)]
    [InlineData(InputType.dashButton, false, StateNames.LoopAttack)]
    public void AJumpOrDashEndsALongAttackThatAllowsIt(InputType button, bool allows, string state)
    {
        GlobalGameParam.singleton.canAlwaysDashDuringAttacks = false;
        Steer(Looping);
        foe.FightE.loopAttack.interuptibleByJumpDash = allows;
        Push(InputType.grab);
        Wait(0.3f);
        Push(button);
        Assert.Equal(state, StateOf(foe));
    }

    [Theory]
    [InlineData(true, false, true)]
    [InlineData(false, false, false)]
    [InlineData(true, true, false)]
    public void AlliesJoinALongAttackWhereEnemiesArePeaceful(bool peaceful, bool forbidden, bool joins)
    {
        var rules = SpecialRules.singleton != null ? SpecialRules.singleton : new SceneObject("Rules").Add<SpecialRules>();
        if (peaceful) rules.EnableNewRule(SpecialRules.RuleType.EnemiesPasivity);
        if (forbidden) rules.EnableNewRule(SpecialRules.RuleType.AlliesDontCopyShootSpecialRule);
        var kind = Kind((body, _, _) => body.canBecomeAlly = true);
        AI2DController ally = Spawn(kind, 100), stranger = Spawn(kind, 120);
        Steer(Looping);
        foe.FightE.loopAttack.projectile = Shots.Of(Shots.Thorn);
        ally.SetAlly(foe);
        Push(InputType.grab);
        Assert.Equal((joins, false), (ally.IsIn(StateNames.LoopAttack), stranger.IsIn(StateNames.LoopAttack)));
    }

    [Fact]
    public void AimingBackwardIsMirroredForTheShot()
    {
        Steer(Looping);
        Push(InputType.grab);
        Loop.StartOut(60);                                      // the foe faces left, so an angle of 60 degrees becomes 120
        foe.SendMessageToStateMachine(EnemyStateMachineMessage.SpawnProjectile, 0);
        Assert.Equal(120, (Loop.angle + 360) % 360);
    }

    [Theory]
    [InlineData(5, 150)]
    [InlineData(31, 180)]
    public void TheAimOfALongAttackIsKeptForHalfAMinute(float pause, float angle)
    {
        Steer(Looping);
        Push(InputType.grab);
        Loop.StartOut(150);
        Wait(pause);
        Push(InputType.grab);
        Assert.Equal((StateNames.LoopAttack, angle), (StateOf(foe), Loop.angle));
    }
}
