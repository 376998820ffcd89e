namespace Brondelix.Content;

/// The garden of the map as it looks when everything is done: every lantern burns, and every way is lit.
static class LitGarden
{
    public static void Paint(SceneObject canvas) => canvas.Part("Sky").With<Image>(i => i.sprite = Drawings.Art("orchard/sky/1-sky"));
}
