using Tavik.Visual;

// The parts of a scannable thing: how it is drawn, what can be hit, and what is switched on and off with it.
public partial class Scannable
{
    public FightComponent lightFight;
    public Custom2DController controller;
    public Frieze frieze;
    public MeshCreator_SnakeFreize snakefrieze;
    public MeshRenderer[] otherMeshRenderers = [];
    public SpriteRenderer[] otherSpriteRenderers = [];
    // Overridden in content/things/painted/PaintedBoards.cs.
    public float hideValue = -1, showValue = 1;
    public string shaderParamName = "_Dissolver";
    public Behaviour[] toEnableOnShow = [], toDisableOnShow = [], toEnableOnHide = [], toDisableOnHide = [];
    public SceneObject[] toActivateOnShow = [], toDesactivateOnShow = [], toActivateOnHide = [], toDesactivateOnHide = [];
    public bool notTouchableWhenHiden = true;
    public AnimationEventsHandler animationEventsHandler;
    public SceneObject hiddenSoundReceiver;             // plays the thing's sounds while the thing is hidden

    Transform lastAudioReceiver;
    int shaderId;

    void SwitchDependents()
    {
        EnableThis(hiden ? toEnableOnHide : toEnableOnShow, true);
        EnableThis(hiden ? toDisableOnHide : toDisableOnShow, false);
        EnableThis(hiden ? toActivateOnHide : toActivateOnShow, true);
        EnableThis(hiden ? toDesactivateOnHide : toDesactivateOnShow, false);
        MoveSoundReceiver();
        if (hiden) DisableDamageReceiverIfNeeded();
        else if (notTouchableWhenHiden) SetHittable(true);
        if (frieze != null) frieze.ColliderIs(!hiden);
        if (snakefrieze != null) snakefrieze.ColliderIs(!hiden);
    }

    void MoveSoundReceiver()
    {
        if (animationEventsHandler == null) return;
        if (hiden) (lastAudioReceiver, animationEventsHandler.eventSound) = (animationEventsHandler.eventSound, hiddenSoundReceiver != null ? hiddenSoundReceiver.Transform : null);
        else if (lastAudioReceiver != null) animationEventsHandler.eventSound = lastAudioReceiver;
    }

    public void DisableDamageReceiverIfNeeded()
    {
        if (notTouchableWhenHiden) SetHittable(false);
    }

    void SetHittable(bool can)
    {
        if (controller != null && controller.Fight != null) controller.Fight.SetCanReceiveDamages(can);
        if (lightFight != null) lightFight.SetCanReceiveDamages(can);
    }

    public void EnableThis(Behaviour[] toEn, bool enable)
    {
        foreach (var each in toEn ?? [])
            if (each != null) each.Enabled = enable;
    }

    public void EnableThis(SceneObject[] toEn, bool enable)
    {
        foreach (var each in toEn ?? [])
            if (each != null) each.Active = enable;
    }

    public void SetMatToValue(float value)
    {
        if (controller != null && controller.customAnimator != null) Set(controller.customAnimator.MeshRenderer, value);
        if (frieze != null)
            foreach (var each in frieze.GetMeshRenders()) Set(each, value);
        if (snakefrieze != null)
            foreach (var each in snakefrieze.GetMeshRenders() ?? []) Set(each, value);
        foreach (var each in otherMeshRenderers ?? []) Set(each, value);
        foreach (var each in otherSpriteRenderers ?? []) Set(each, value);
    }

    void Set(Renderer renderer, float value)
    {
        if (renderer != null && renderer.SharedMaterial != null) renderer.Material.Set(shaderId, value);
    }
}
