/*
 * Builds the scene PadCheck: a fixed orthographic camera with the music, and four lanterns whose
 * GamepadCheck gets a player's number and the name of a ground.
 */
namespace Brondelix.Content;

/// Four lanterns, one for each player, to try out pads, keys and sounds.
public sealed class PadCheckScene : ContentPart
{
    public override void Add(Pack pack) => pack.Scene("PadCheck", () =>
    {
        Place("Camera", 0, 0, -100).Tagged("MainCamera").With<AudioListener>().With<PlaylistController>(c => c.playlist = "Orchard")
            .With<Camera>(c => (c.isOrthographic, c.orthographicHalfHeight, c.background) = (true, 15, Color.Hex("#5a4a78")));
        Place("Free seats").With<ResetHardwareControllers>();
        string[] grounds = ["Grass", "Wood", "Stone", "Default"], colors = ["#ffb060", "#c8e8a0", "#ffd860", "#80d8d8"];
        // x becomes -15, -5, 5 and 15, centred on the camera. Both arrays are read by player, so a
        // fifth one needs a fifth ground and colour.
        for (int i = 0; i < 4; i++)
            Place($"Player {i}", -15 + i * 10, 0)
                .With<SpriteRenderer>(s => (s.sprite, s.color) = (Drawings.Art("orchard/things/lantern"), Color.Hex(colors[i])))
                .With<GamepadCheck>(c => (c.player, c.ground) = (i, grounds[i]));
    });
}
