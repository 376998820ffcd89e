/*
 * Gives Yestin's two changes of shape, built from the same poses as her blows.
 */
namespace Brondelix.Content.Puppets;

// Yestin folds into a paper bird, and unfolds again.
public partial class Yestin
{
    /// <summary>
    /// The plane is dropped between 0.07 and 0.08, both at Turn = 180, so the swap is hardly seen.
    /// Unfolding ends at 360, a whole turn, to match Stand.
    /// </summary>
    protected override Motion[] Changes =>
    [
        new Motion("TransformIn", 0.3f).WithSnappiness(3).Moving(0, 0, 300)
            .At(0, Stand)
            .At(0.08f, furled with { Y = -60 })
            .At(0.16f, furled with { Y = 20, Turn = 180, Cloth = "plane" })
            .At(0.3f, furled with { Y = 90, Turn = 540, Cloth = "plane" }),

        new Motion("TransformOut", 0.4f).WithSnappiness(3).Moving(0, 0, -300)
            .At(0, furled with { Y = 40, Cloth = "plane" })
            .At(0.07f, furled with { Y = 20, Turn = 180, Cloth = "plane" })
            .At(0.08f, furled with { Turn = 180 })
            .At(0.2f, pointe with { Turn = 360 })
            .At(0.4f, Stand with { Turn = 360 }),
    ];
}
