namespace Tavik.StateMachine;

// The character that a machine drives.
public partial class StateMachine : IFxReferences, IBundleReferences, IPreloads, PrefabPool.IPooled
{
    public AI2DController controllerAI { get; set; }
    public PlayerControllerCustom controllerPlayer { get; set; }
    public CustomLightController controllerLight { get; set; }

    /// The character that the machine drives. If the object has both a hero and an enemy, it is the hero.
    public Custom2DController controller { get; set; }

    /// The character or light that resets and restarts the machine; null if there is none.
    public CustomBehavior customBehavior { get; set; }

    public Custom2DController rootStateMachineController { get; private set; }
    bool hasController;

    public virtual List<string> FxReferences => new();
    public virtual List<BundleReference> BundleReferences => new();

    /// Loads everything that the machine may spawn, so that nothing is loaded in mid-fight.
    public virtual IEnumerator<Wait> Preload() => ScriptActions.ScriptBundles.Preload(BundleReferences);

    public virtual void OnInstantiate() { }
    public virtual void OnRelease() => EndAllListening();

    partial void FindOwner()
    {
        if (controllerAI == null) controllerAI = Get<AI2DController>();
        if (controllerPlayer == null) controllerPlayer = Get<PlayerControllerCustom>();
        if (controllerLight == null) controllerLight = Get<CustomLightController>();
        if (controllerAI != null) controller = controllerAI;
        if (controllerPlayer != null) controller = controllerPlayer;
        if (controller != null) customBehavior = controller;
        if (controllerLight != null) customBehavior = controllerLight;
        if (rootStateMachineController == null) rootStateMachineController = Get<Custom2DController>();
        hasController = controller != null;
    }

    partial void CheckOwner(ref bool isOwned) => isOwned = customBehavior != null;

    partial void LetComputerPlay()
    {
        if (!hasController || controller == null || !controller.GetIsPlayerIA()) return;
        controller.inputHandler.ResetAllInput();
        rootState.FixedUpdatePlayerIAState();
    }
}

public partial class State : IFxReferences
{
    /// The names of the visual effects that the state uses.
    public virtual List<string> FxReferences => new();

    public virtual List<BundleReference> BundleReferences => new();
}
