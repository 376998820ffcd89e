// A player whose hero was beaten picks the hero with whom he comes back.
public partial class PlayerState_ChoosePlayer
{
    const float TimeToAppear = 1.5f;            // seconds

    /// Set this to true to choose a hero at once, without a press.
    /// That is the hero `forceIndex`, or the first free hero if players can't pick any hero they like.
    public static bool forceValidate;
    public static int forceIndex = -1;

    /// Call it in each frame of the choice. Returns true once the player has chosen: the hero is then reserved for him.
    public static bool ChoosePlayerUpdate(HardwareControllerAndInfo slot, ref int index, ref float timeSinceLastMove, bool forceRespawn)
    {
        if (index == -1 && !OfferAllHeroes(slot)) return false;
        if (index != -1 && !PlayerNetSpawner.MayTake(index, slot))
        {
            index = -1;
            return false;
        }
        if (PauseManager.IsTimePaused) return false;

        timeSinceLastMove += Clock.Delta;
        int looked = PlayerNetSpawner.HeroBrowsedBy(slot), next = PlayerNetSpawner.GetNextAvailable(looked);
        if (next != -1 && next != looked)
        {
            if (slot.Player.ShortPressed(ActionId.Change_Player)) Browse(next, slot.index, ref index, ref timeSinceLastMove);
            if (slot.Player.ShortPressed(ActionId.Change_Player_Left)) Browse(Neighbour(looked, false), slot.index, ref index, ref timeSinceLastMove);
        }
        int tapped = slot.respawnInfo.tappedHero;
        if (!forceValidate && tapped == -1 && !slot.Player.Pressed(ActionId.Jump) && !slot.Player.Pressed(ActionId.MenuValidate))
        {
            PlayerUI.SetPlayerPreChoosed(index, slot.index);
            return false;
        }

        if (tapped != -1) index = tapped;
        else if (forceValidate) index = PlayerUI.PicksAnyHero ? forceIndex : PlayerNetSpawner.GetNextAvailable(-1);
        (forceValidate, slot.respawnInfo.tappedHero) = (false, -1);
        if (!PlayerNetSpawner.MayTake(index, slot)) index = looked;
        if (index == -1) return false;
        PlayerNetSpawner.ReleaseThisPlayer(index);
        PlayerNetSpawner.Reserve(index, slot, TimeToAppear);
        return true;
    }

    static bool OfferAllHeroes(HardwareControllerAndInfo slot)
    {
        bool isAnyFree = false;
        for (int hero = 0; hero < PlayerNetSpawner.availablePlayers.Length; hero++)
        {
            if (!PlayerNetSpawner.isPlayerAvailable(hero)) continue;
            isAnyFree = true;
            PlayerNetSpawner.PreChooseThisPlayer(hero, slot.index, false);
            PlayerUI.SetPlayerPreChoosed(hero, slot.index);
        }
        return isAnyFree;
    }
}
