/// Leaves a menu for a level: first the menu plays its ending, then the level loads.
public class LoadSceneMenu : Behaviour
{
    const float LaunchDelay = 0.1f;

    public bool transitionOnEnable;
    public LoadSceneActivable destination;
    public Activable[] toActivateOnLaunchGame = [], toDesactivateOnLaunchGame = [];
    public ToggleActivable[] waitForThisBeforeLaunch = [];

    [NotStored] public bool inTransition, willLoadScene = true, beforeLoadDone, actualLoad;

    public override void OnEnabled()
    {
        EventManager.AddListener(CustomMessage.StartLoadingNewSceneFromMenu, BeforeLoadEvents);
        if (transitionOnEnable) LaunchGame();
    }

    public override void OnDisabled() => EventManager.RemoveListener(CustomMessage.StartLoadingNewSceneFromMenu, BeforeLoadEvents);

    public void LaunchGame()
    {
        inTransition = true;
        CallLater(nameof(EndOfChoose), LaunchDelay);
    }

    public void EndOfChoose()
    {
        if (willLoadScene) BeforeLoad();
    }

    public void BeforeLoadEvents(object obj)
    {
        willLoadScene = false;
        BeforeLoad();
    }

    public void BeforeLoad()
    {
        foreach (var each in toDesactivateOnLaunchGame)
            if (each != null) each.Deactivate();
        foreach (var each in toActivateOnLaunchGame)
            if (each != null) each.Activate();
        beforeLoadDone = true;
    }

    public override void OnFrame()
    {
        if (inTransition && beforeLoadDone && !actualLoad && Array.TrueForAll(waitForThisBeforeLaunch, static each => each == null || each.activated)) ActualLoad();
    }

    public void ActualLoad()
    {
        actualLoad = true;
        PlayerNetSpawner.normalSpawningBehaviorRunning = true;
        destination.Activate();
    }
}
