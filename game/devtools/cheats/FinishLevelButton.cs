/// Finishes the level as if the heroes had reached its exit.
public class FinishLevelButton : Behaviour
{
    public void FinishLevel()
    {
        var exit = Scenes.FindFirst<TransitionPoint>(true);
        if (exit == null)
        {
            if (PlayerNetSpawner.SpawnedPlayers.Count > 0) AdventureBehavior.singleton?.GetInstance().DisplayEndOfLevelMenu(null, false, false, true);
            return;
        }
        exit.Object.Active = true;
        if (!exit.Object.ActiveInHierarchy && exit.Transform.Parent.Is(out var holder)) holder.Object.Active = true;
        if (PlayerNetSpawner.MyInstanceOnlyGet != null) exit.TransitionPlayer(PlayerNetSpawner.hardwareController[0].spawnedPlayer, true);
    }
}
