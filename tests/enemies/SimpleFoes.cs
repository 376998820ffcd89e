using Brondelix.Content;
using Tavik.StateMachine;

/// Enemies that float and have only a few states of their own.
public class SimpleFoes : GroundFoeTest
{
    class Waits : State;
    class WaitsHolder : StateHolder
    {
        readonly Waits state = new();
        public override State GetState() => state;
    }

    static int kinds;

    static SceneObject Simple(float life = 9) => SimpleFoe.Body("Simple" + kinds++, "Waits", life, 3, 4).WithState<WaitsHolder>("Waits", _ => { });

    static CustomLightController Spawned(SceneObject kind, float x = 4) => EnemiesManager.SpawnEnemy(kind, new(x, 0, 0)).Get<CustomLightController>();

    static float LifeOf(CustomBehavior foe) => foe.HealthManager.CurrentLife;

    [Fact]
    public void AHerosBlowHurtsASimpleFoeButPushesNobody()
    {
        var told = new List<(SceneObject, float)>();
        EventManager.AddListener(CustomMessage.PlayerHitEnemy, hit => told.Add((((FightComponent.HitInfo)hit).victim, ((FightComponent.HitInfo)hit).damageValue)));
        var foe = Spawned(Simple());
        Wait(0.2f);
        int felt = 0;
        foe.OnReceiveHit += () => felt++;
        Tap(KeyCode.J);
        Wait(0.4f);
        var (victim, damage) = Assert.Single(told);
        Assert.Equal((foe.Object, 1, 9 - damage, 4f), (victim, felt, LifeOf(foe), X(foe)));
    }

    [Fact]
    public void ABeatenFoeLeavesAndComesBackWhole()
    {
        var kind = Simple(life: 1);
        for (int life = 0; life < 2; life++)
        {
            var foe = Spawned(kind);
            Wait(0.2f);
            Assert.Equal((1, "Waits", 1f, false), (Manager.GetAllLavaEnemiesCount(), foe.stateMachine.GetLowestActiveStateTag(), LifeOf(foe), foe.IsDead));
            Assert.True(foe.GetBelow<Collider>().Enabled);
            Tap(KeyCode.J);
            Until(() => foe.IsDead, 1);
            Assert.Equal((0, false), (Manager.GetAllLavaEnemiesCount(), foe.GetBelow<Collider>().Enabled));
            foe.Fight.SetCanReceiveDamages(false);
            Assert.Equal(2.5f, Until(() => !foe.Object.Active, 3), 0.1f);
        }
    }

    [Fact]
    public void ATrapHurtsAFoeButItsOwnBlowsDont()
    {
        var foe = Spawned(Simple(), 40);
        Wait(0.1f);
        FightCollider.AttackValues By(FightComponent attacker) => new(2, 0, default, 0, foe.GetBelow<Collider>(), attacker, false, "", "");
        foe.Fight.ReceivedDamageFromTrigger(new() { colliderTransform = foe.Transform }, By(foe.Fight), foe.Object, true, true);
        Assert.Equal(9, LifeOf(foe));
        foe.Fight.ReceivedDamageFromTrigger(new() { colliderTransform = foe.Transform }, By(null), foe.Object, true, true);
        Assert.Equal(7, LifeOf(foe));
        Wait(0.3f);
        foe.Fight.blockEveryThing = true;
        foe.Fight.ReceivedDamageFromTrigger(new() { colliderTransform = foe.Transform }, By(null), foe.Object, true, true);
        Assert.Equal(7, LifeOf(foe));
    }

    [Fact]
    public void AFoeTurnsOnceAtATimeAndAgainIfAHitInterruptedIt()
    {
        var kind = Simple();
        var graph = new AnimatorGraph { Name = "Turns" };
        var layer = graph.Layer("Base");
        foreach (string state in new[] { "Idle", "Uturn" }) layer.State(state);
        kind.Child("Graphics", looks => kind.Get<CustomLightController>().graphics = looks.With<Animator>(a => a.graph = graph));
        var foe = Spawned(kind, 40);
        Wait(0.1f);
        foe.MeshDirectionChoose(new(0, 0));
        float began = foe.PerformUturn;
        Wait(0.1f);
        foe.MeshDirectionChoose(new(0, 0));
        Assert.Equal((began, 1), (foe.PerformUturn, foe.GetSpriteDirection()));
        Wait(1);
        foe.MeshDirectionChoose(new(0, 0));
        Assert.True(foe.PerformUturn > began);
        foe.FlipCharacter(false);
        Assert.Equal((0, -1), (foe.PerformUturn, foe.GetSpriteDirection()));
    }

    [Theory, InlineData(false, true), InlineData(true, false)]
    public void HittingAFoeRumblesThePadButNotForTheComputersHeroes(bool isComputer, bool isFelt)
    {
        var pad = new Pad("Pad");
        Input.Plug(pad);
        Input.Players[0].AddDevice(pad);
        PlayerNetSpawner.hardwareController[0].spawnedPlayer = hero;
        PlayerNetSpawner.hardwareController[0].SetActive(true);
        var foe = Spawned(Simple());
        Wait(0.2f);
        hero.playerAI.active = isComputer;
        foe.Fight.ReceivedDamageFromTrigger(new() { colliderTransform = foe.Transform }, new(2, 0, default, 0, foe.GetBelow<Collider>(), hero.Fight, false, "", ""), foe.Object, true, true);
        Wait(0.05f);
        Assert.Equal(isFelt, pad.MotorStrength(PadMotor.Heavy) > 0);
    }
}
