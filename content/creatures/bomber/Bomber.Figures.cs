namespace Brondelix.Content.Puppets;

public partial class Bomber
{
    const float Speed = 13, High = 17;              // units a second; units over the place where he came in

    public override SceneObject Make()
    {
        var bomber = SimpleFoe.Body(Name, StateNames.NormalMovement, life: 7, width: 4.4f, height: 5.4f).Pictured()
            .Tuned<CustomLightController>(c => c.animatorStateToPlayOnHit = "LightHit");
        var round = new SceneObject("Round", bomber.Transform);
        return bomber.Can<BomberChargeStateHolder>(StateNames.NormalMovement, h =>
        {
            (h.state.speed, h.state.targetHolder) = (Speed * Foe.Drag, round.Transform);
            (h.state.shootTime, h.state.timeBetweenStartShootAndSpawnProjectile) = (2.2f, Ready + 0.2f);
            h.state.allTargets = [Stop(round, -16, 0), Stop(round, 0, 2), Stop(round, 16, 0), Stop(round, 0, 2)];
            h.state.allSpawnedProjectiles =
                [new() { projectileBundle = Shots.Of(Shots.BurrBomb), spawnPoint = bomber.Transform, targetDirection = -Vector3.UnitY, distance = 1 }];
        });
    }

    static BomberChargeState.TargetAndBehavior Stop(SceneObject round, float x, float y) =>
        new() { target = new SceneObject("Stop", round.Transform).At(x, High + y).Transform, waitTime = 0.2f };
}
