namespace Brondelix.Content.Puppets;

public partial class Bomber
{
    const float Speed = 13, High = 17;              // units a second; units above the place where he appeared
    const float Low = 5;                            // units: low enough for a blow from the ground

    public override SceneObject Make()
    {
        var bomber = SimpleFoe.Body(Name, StateNames.NormalMovement, life: 7, width: 4.4f, height: 5.4f).Pictured()
            .Tuned<CustomLightController>(c => c.animatorStateToPlayOnHit = "LightHit");
        var round = new SceneObject("Round", bomber.Transform);
        return bomber.Can<BomberChargeStateHolder>(StateNames.NormalMovement, h =>
        {
            (h.state.speed, h.state.targetHolder) = (Speed * Foe.Drag, round.Transform);
            (h.state.shootTime, h.state.timeBetweenStartShootAndSpawnProjectile) = (2.2f, Ready + 0.2f);
            h.state.allTargets = [Stop(round, -16, High), Stop(round, 0, High + 2), Rest(round, 10), Stop(round, 16, High), Stop(round, 0, High + 2), Rest(round, -10)];
            h.state.allSpawnedProjectiles =
                [new() { projectileBundle = Shots.Of(Shots.BurrBomb), spawnPoint = bomber.Transform, targetDirection = -Vector3.UnitY, distance = 1 }];
        });
    }

    static BomberChargeState.TargetAndBehavior Stop(SceneObject round, float x, float y) =>
        new() { target = new SceneObject("Stop", round.Transform).At(x, y).Transform, waitTime = 0.2f };

    // A rest down low: he gets his breath back, and heroes who waited for him get to strike.
    static BomberChargeState.TargetAndBehavior Rest(SceneObject round, float x) =>
        new() { target = new SceneObject("Rest", round.Transform).At(x, Low).Transform, waitTime = 1.6f, shoot = false };
}
