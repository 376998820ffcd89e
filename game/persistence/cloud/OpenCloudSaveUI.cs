/// For a button that opens the platform's own list of saved games.
public class OpenCloudSaveUI : Behaviour
{
    const int MostShown = 5;

    public void ShowSelectUI() => PlatformManager.Current.SavedGames.ShowSelection("Select saved game", MostShown);
}

public class OpenCloudSaveUIGooglePlay : OpenCloudSaveUI;
