/// Points at a lone player's hero while the view is so wide that he would be hard to find. With friends, heroes have markers all the time.
public class WideViewSign : Behaviour
{
    public CanvasGroup group;
    public Image sign;
    public Text number;
    public float fadeStartHeight = 65, fadeEndHeight = 69; // height of the view in units: the sign fades in between these two
    public float heightAboveHero = 4;                      // units over the hero's middle

    public override void OnLateFrame()
    {
        group.alpha = 0;
        if (PlayerNetSpawner.ActiveHardwareCount != 1 || PlayerNetSpawner.SpawnedPlayers is not [var hero] || hero == null || PauseManager.IsPaused) return;
        if (!PlayerCamera.singleton.Is(out var rig) || !Camera.Main.Is(out var camera) || rig.CurrentView.Height <= fadeStartHeight) return;
        group.alpha = float.Min((rig.CurrentView.Height - fadeStartHeight) / (fadeEndHeight - fadeStartHeight), 1);
        (sign.color, number.text) = (PlayerUI.GetColorOfPlayer(hero.playerIdInputs), (hero.playerIdInputs + 1).Digits());
        var box = Get<CanvasRect>();
        box.LocalPosition = box.ParentRect.PointFromScreen(camera.WorldToScreen(hero.GetCenterPosition() + new Vector3(0, heightAboveHero, 0)).Flat());
    }
}
