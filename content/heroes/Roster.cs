using Brondelix.Content.Puppets;

namespace Brondelix.Content;

/// The four heroes as the roster knows them. Their templates are loaded by name.
public static class Roster
{
    public static PlayerNetSpawner Filled(PlayerNetSpawner roster)
    {
        roster.defaultPlayers =
            [.. Cast.Heroes.Select((name, index) =>
                new PlayerAndPrefabs { Name = name, index = index, prefabs = [new() { prefabAssetBundle = name }, new() { subType = PlayerSubType.Child, prefabAssetBundle = Seedlings.Of(name) }] })];
        roster.fxOnSpawnPlayer = HeroSpawnLights.Arrival;
        roster.firstLoadingSpawnDelay = 0.45f;              // seconds until the first heroes drop in: by then, the curtain between the scenes is up
        return roster;
    }
}
