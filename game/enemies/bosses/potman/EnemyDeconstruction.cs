/// The death of an enemy that is built of parts: it falls apart, and after a while another one takes its place.
public class EnemyDeconstruction : EnemyState
{
    public float delayBeforeReconstruction = 5;                 // seconds
    public SceneObject newObjectToContruct;                     // template of the next enemy; if empty, none comes

    float timeSinceStarted;

    public override void Enter()
    {
        base.Enter();
        timeSinceStarted = 0;
        if (controller.characterCollider) controller.physicCol.Object.Layer = Layers.Enemy;
        controller.DesactivateDamageReceiver(true);
        controller.SetAlphaToAllSlots(0);
        controller.ShowMesh(false);
        controller.AnimatorPlay("Empty");
        if (controller.graphics == null) return;
        foreach (var part in controller.graphics.GetAllBelow<ReconstructionItem>()) part.Reset();
    }

    public override void FixedUpdateState()
    {
        bool wasOver = timeSinceStarted > 0 && timeSinceStarted >= delayBeforeReconstruction;       // the old enemy goes only at the end of the frame, and must not be replaced twice until then
        timeSinceStarted += Clock.Step;
        if (!wasOver && timeSinceStarted >= delayBeforeReconstruction) ReplaceSelf();
        base.FixedUpdateState();
    }

    void ReplaceSelf()
    {
        if (newObjectToContruct != null) CreateSuccessor(newObjectToContruct);
        controller.DestroySelf();
    }

    // From now on, life bar, music and gates follow the new enemy.
    void CreateSuccessor(SceneObject template)
    {
        if (!EngineObject.Copy(template, controller.Transform.Position, controller.Transform.Rotation).Get<Custom2DController>().Is(out var next)) return;
        if (next.GetSpriteDirection() != controller.GetSpriteDirection()) next.FlipCharacter(true);
        if (!Scenes.FindFirst<BossFight>().Is(out var fight) || fight.Boss != controller) return;
        fight.Follow(next);
        fight.EnterNextStep();
    }
}
