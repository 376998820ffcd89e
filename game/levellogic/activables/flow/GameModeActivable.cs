/// Changes the mode in which the game is played.
public class GameModeActivable : Activable
{
    public GlobalGameplayManager.GameMode newGameMode;

    public override void Activate() => GlobalGameplayManager.singleton.ChangeGameMode(newGameMode, force: false);
}
