using Tavik.Visual;

// Two characters change places.
public static partial class MovementUtility
{
    public static void ExchangeTwoControllersPosition(Custom2DController c1, Custom2DController c2)
    {
        if (c1 == null || c2 == null || c1.IsDead || c2.IsDead) return;
        c1.ResetBehavior(false, true, false);
        c2.ResetBehavior(false, true, false);
        var place = c1.GetPosition();
        c1.SetPosition(c2.GetPosition());
        c2.SetPosition(place);
        ShowArrival(c1);
        ShowArrival(c2);
    }

    /// Call it after a character was put somewhere else. Shows a flash there, makes a hero let go of the ledge that he hung on, and makes a friend played by the computer plan his way again.
    public static void ShowArrival(Custom2DController character)
    {
        ShowTeleport(character);
        character.SendMessageToStateMachine(PlayerStateMachineMessage.Teleported, null);
        if (character.GetIsPlayerIA()) character.playerAI.ResetAfterTeleport();
    }

    /// Shows a flash in the colour of the character's player.
    public static void ShowTeleport(Custom2DController character) => ShowTeleport(character, GlobalGameParam.singleton.ColorOfPlayer(character.playerIdInputs));

    public static void ShowTeleport(Custom2DController character, Color color)
    {
        if (PlayerCamera.singleton.Is(out var camera))
            FxSpawner.SpawnFx(camera.onTeleportPlayer, character.GetPosition(), false, effect => IColorHelper.ApplyColorToGameObject(color, effect, true, true, false));
    }
}
