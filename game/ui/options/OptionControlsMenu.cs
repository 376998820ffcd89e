/// Shows what the buttons do on this platform, and in an adventure level also who is playing.
public class OptionControlsMenu : OptionGlobalSubMenu
{
    public class InputInfoForPlatform
    {
        public Platform platform;
        public SceneObject inputInfoPrefab;
        public float yOffset;
    }

    public SceneObject inputInfoContainer;
    public InputInfoForPlatform[] inputInfoByPlatforms = [];
    public SceneObject multiplayerMenuContainer, confirmInfoButton;

    public override void OnEnabled() => multiplayerMenuContainer.SetActive(PlayerUI.IsAdventure && CustomSceneManager.CurrentMapType == CustomSceneManager.MapType.GameMap);

    public override void OnStart()
    {
        foreach (var info in inputInfoByPlatforms)
            if (info.platform == App.Platform && info.inputInfoPrefab != null && inputInfoContainer != null)
                Copy(info.inputInfoPrefab, inputInfoContainer.Transform).Transform.LocalPosition = new(0, info.yOffset, 0);
    }

    public override void ApplyModification() => confirmInfoButton.SetActive(true);

    public override void SelectFirstItem()
    {
        base.SelectFirstItem();
        if (multiplayerMenuContainer == null || !multiplayerMenuContainer.Active) confirmInfoButton.SetActive(false);
    }
}
