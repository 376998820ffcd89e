using static Brondelix.Content.Sounding.MovementSounds;
using static Brondelix.Content.Sounding.Footsteps;

namespace Brondelix.Content.Sounding;

/// The sounds of pickups and lanterns, and of things that hold pickups, such as pots and webs.
sealed class PickupSounds : SoundBook
{
    const string Scale = "D5 E5 G5 A5 B5 D6 E6 G6 A6 B6";       // all notes fit each other, and the orchard's tune

    /// Names of the sound events for pips that are taken in a row, from the lowest note up.
    public static string[] PipEvents => [.. Scale.Split(' ').Select(note => "Pip_" + note)];

    public override IEnumerable<Effect> Effects =>
    [
        .. Scale.Split(' ')
        .Select(note => new Effect("Pip" + note, 1, seed => Crunch(seed).Mix(Notes.Run(Material.Tine, note, 0, 0.4f), 0.008f)).On("Pip_" + note)
            .Everywhere(0.38f)),
        new Effect("PowerPick", 1, seed => Take.Tone(0.25f, 440, 1320, 0.15f, 0.02f).FadeInOut(0.03f, 0.15f)
            .Mix(Notes.Run(Material.Glass, "G5 D6 G6", 0.05f, 0.5f), 0.05f).Reverb())
            .On("Power_Pick").WithVolume(0.5f),
        new Effect("OilPick", 3, seed => Take.Tone(0.12f, 380 + 40 * seed, 1100, 0.1f, 0.02f).FadeInOut(0.005f, 0.08f)).On("Oil_Pick").WithVolume(0.45f),
        new Effect("PotRattle", 3, seed => Scatter(seed, 0.35f, 8, grain => Material.Stone.Strike(1100 + grain % 5 * 170, grain, 0.7f, 0.6f)))
            .On("Pot_Rattle").WithVolume(0.4f),
        new Effect("NutKnock", 2, seed => Material.Wood.Strike(210, seed, 1, 0.8f).Mix(Material.Wood.Strike(196, seed + 1, 0.8f, 0.8f), 0.14f))
            .On("Nut_Knock").WithVolume(0.6f),
        new Effect("LanternLight", 1, seed => Notes.Run(Material.Glass, "A5 E6", 0.06f, 1.2f)
            .Mix(Take.Tone(0.7f, 420, 250, 0.4f, 0.2f).FadeInOut(0.2f, 0.4f), 0.3f, 0.25f).Reverb())
            .On("Lantern_Light").WithVolume(0.6f),
        new Effect("LanternOut", 1, seed => Rush(seed, 0.3f, 1800, 500).Mix(Notes.Run(Material.Glass, "E5 A4", 0.09f, 0.4f), 0.02f, 0.5f))
            .On("Lantern_Out").Everywhere(0.4f),
        new Effect("BudOpen", 1, seed => Rush(seed, 0.2f, 300, 1200).Mix(Take.Tone(0.1f, 180, 700, 0.2f, 0.02f).FadeInOut(0.003f, 0.06f), 0.2f, 1.2f)
            .Mix(Leaves(seed, 0.5f, 26), 0.22f, 0.5f))
            .On("Bud_Open").WithVolume(0.7f),
        new Effect("BudShut", 1, seed => Rush(seed, 0.2f, 1400, 400).Mix(Material.Skin.Strike(130, seed), 0.18f)
            .Mix(Leaves(seed, 0.3f, 14), 0.18f, 0.4f))
            .On("Bud_Shut").WithVolume(0.65f),
        new Effect("WebTwang", 2, seed => Take.Tone(0.3f, 190 + 25 * seed, 260, 0.3f, 0.1f).FadeInOut(0.004f, 0.25f).Mix(Leaves(seed, 0.2f, 8), 0, 0.3f))
            .On("Web_Twang").WithVolume(0.45f),
        new Effect("NotUsable", 1, _ => Notes.Run(Material.Bamboo, "E4 D4", 0.13f, 0.5f)).On("UI_PlayerInfo_NotUsable").Everywhere(0.55f),
    ];

    // A pip's shell between the teeth.
    static Take Crunch(int seed) => Material.Wood.Strike(1500, seed, 1, 0.15f).WithVolume(0.5f);
}
