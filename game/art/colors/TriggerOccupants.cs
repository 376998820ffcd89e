/// The characters inside a trigger. A character that vanishes there never leaves the trigger, so it is removed when the next character enters.
static class TriggerOccupants
{
    public static void Add(HashSet<Custom2DController> players, Contact contact, bool onlyPellwin = false)
    {
        if (!contact.Other.IsBodyOf(out Custom2DController character)) return;
        if (!onlyPellwin || !character.isPlayer || character.IsPlayerPrefabType(PlayerPrefabType.Pellwin)) players.Add(character);
        players.RemoveWhere(static each => each == null || !each.IsOnAndActive);
    }

    public static void Remove(HashSet<Custom2DController> players, Contact contact)
    {
        if (contact.Other.IsBodyOf(out Custom2DController character)) players.Remove(character);
    }
}
