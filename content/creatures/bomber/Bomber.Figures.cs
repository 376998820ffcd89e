namespace Brondelix.Content.Puppets;

public partial class Bomber
{
    const float Speed = 13, FlightHeight = 17;      // units a second; units above the place where he appeared
    const float RestHeight = 5;                     // units: low enough for a blow from the ground

    public override SceneObject Make()
    {
        var bomber = SimpleFoe.Body(Name, StateNames.NormalMovement, life: 7, width: 4.4f, height: 5.4f).WithCreatureLooks()
            .Tuned<CustomLightController>(c => c.animatorStateToPlayOnHit = "LightHit");
        var round = new SceneObject("Round", bomber.Transform);
        return bomber.WithState<BomberChargeStateHolder>(StateNames.NormalMovement, h =>
        {
            (h.state.speed, h.state.targetHolder) = (Speed * Foe.Drag, round.Transform);
            (h.state.shootTime, h.state.timeBetweenStartShootAndSpawnProjectile) = (2.2f, WindUpTime + 0.2f);
            h.state.allTargets = [Stop(round, -16, FlightHeight), Stop(round, 0, FlightHeight + 2), Rest(round, 10), Stop(round, 16, FlightHeight), Stop(round, 0, FlightHeight + 2), Rest(round, -10)];
            h.state.allSpawnedProjectiles =
                [new() { projectileBundle = Shots.Of(Shots.BurrBomb), spawnPoint = bomber.Transform, targetDirection = -Vector3.UnitY, distance = 1 }];
        });
    }

    static BomberChargeState.TargetAndBehavior Stop(SceneObject round, float x, float y) =>
        new() { target = new SceneObject("Stop", round.Transform).At(x, y).Transform, waitTime = 0.2f };

    // A rest down low: he gets his breath back, and heroes who waited for him get to strike.
    static BomberChargeState.TargetAndBehavior Rest(SceneObject round, float x) =>
        new() { target = new SceneObject("Rest", round.Transform).At(x, RestHeight).Transform, waitTime = 1.6f, shoot = false };
}
