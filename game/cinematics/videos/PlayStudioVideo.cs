/// Shows a film once, a fixed time after the scene has loaded. Confirming or touching the screen ends it.
public class PlayStudioVideo : GameStoppingVideo
{
    [NotStored] public bool sceneLoaded;

    public PlayStudioVideo() => videoFadeDuration = 1.5f;

    public override void OnEnabled()
    {
        base.OnEnabled();
        EventManager.AddListener(CustomMessage.AllScenesLoaded, SceneLoaded);
    }

    public override void OnDisabled()
    {
        EventManager.RemoveListener(CustomMessage.AllScenesLoaded, SceneLoaded);
        base.OnDisabled();
    }

    public void SceneLoaded(object scene) => sceneLoaded = true;

    protected override IEnumerator<Wait> Display()
    {
        while (!IsGameReady) yield return Wait.NextFrame;
        for (float left = idleTime; left > 0; left -= Clock.UnscaledDelta) yield return Wait.NextFrame;
        StopGame();
        yield return Wait.For(FadeOverTime(0, 1));
        while (!sceneLoaded) yield return Wait.NextFrame;

        Play();
        yield return Wait.NextFrame;
        Run(FadeInVideoTexture(0, 1));
        while (IsShowing)
        {
            if (IsAnyPlayerConfirm()) player.Hide();
            yield return Wait.NextFrame;
        }

        ContinueGame();
        yield return Wait.For(FadeOverTime(1, 0));
        Destroy(Transform.Root.Object);
    }

    public static bool IsAnyPlayerConfirm() => Input.Touches.Count > 0 || Input.AnyPressed(ActionId.MenuValidate);
}
