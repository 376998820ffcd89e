using static Brondelix.Content.Sounding.Footsteps;

namespace Brondelix.Content.Sounding;

/// Jumping, dashing, sliding, flying and everything else that heroes do with their bodies.
sealed class MovementSounds : SoundBook
{
    const string Hush = AnimationEventsHandler.hushEventStr;        // event that silences a character just before he says something new

    public override IEnumerable<Effect> Effects =>
    [
        new Effect("Jump", 3, seed => Take.Tone(0.13f, 260, 560, 0.25f).FadeInOut(0.01f, 0.09f).Mix(Rush(seed, 0.14f, 700, 2600), 0, 0.7f)).On("PC_Jump").WithVolume(0.3f),
        new Effect("JumpAgain", 3, seed => Notes.Run(Material.Tine, "A5 D6", 0.045f, 0.25f).Mix(Rush(seed, 0.2f, 1200, 4200), 0, 0.5f))
            .On("PC_Jump_Double").WithVolume(0.3f),
        new Effect("JumpWall", 3, seed => Material.Wood.Strike(330, seed, 1, 0.6f)
            .Mix(Take.Tone(0.12f, 330, 620, 0.2f).FadeInOut(0.01f, 0.08f), 0.03f, 0.6f))
            .On("PC_Jump_Wall").WithVolume(0.3f),
        new Effect("GrabCorner", 3, seed => Material.Bamboo.Strike(410, seed, 0.8f).Mix(Leaves(seed, 0.1f, 5), 0.02f, 0.4f))
            .On("EVT_PlayerGrabCorner").WithVolume(0.3f),

        new Effect("Dash", 3, seed => Rush(seed, 0.34f, 600, 3800).Mix(Leaves(seed, 0.3f, 16), 0.05f, 0.5f)
            .Mix(Take.Tone(0.2f, 190, 95, 0.4f).Decay(0.2f), 0, 0.5f))
            .On("PC_Dash").WithVolume(0.4f),
        new Effect("DashSmall", 3, seed => Rush(seed, 0.18f, 1500, 5200)).On("PC_Dash_Mini").WithVolume(0.35f),
        new Effect("Slide", 1, seed =>
            (Take.Noise(1.75f, seed).BandPass(1300, 1300, 0.9f).Tremolo(9, 0.45f).Mix(Grains(seed, 1.75f, 70, 2600), 0, 1.2f)).Loop())
            .Between("PC_Slide_Enter_Default", "PC_Slide_Exit_Default").WithVolume(0.3f),
        new Effect("SlideWall", 1, seed =>
            (Take.Noise(1.45f, seed).BandPass(420, 420, 2.2f).Tremolo(21, 0.7f).Mix(Grains(seed, 1.45f, 40, 900), 0, 1.5f)).Loop())
            .Between("PC_Slide_Wall_Enter", "PC_Slide_Wall_Exit").WithVolume(0.35f),

        new Effect("PowerSmall", 1, _ => Notes.Run(Material.Tine, "D5 F#5 A5", 0.07f, 0.7f).Reverb()).On("PC_PowerUp_L1").WithVolume(0.6f),
        new Effect("PowerMiddle", 1, seed => Notes.Run(Material.Tine, "D5 F#5 A5 D6", 0.06f, 0.8f).Mix(Thump(seed, 80, 0.6f), 0, 0.8f).Reverb())
            .On("PC_PowerUp_L2").WithVolume(0.65f),
        new Effect("PowerGreat", 1, seed => Notes.Run(Material.Glass, "D5 A5 D6 F#6 A6", 0.05f, 0.8f).Mix(Thump(seed, 58, 0.4f), 0, 1.4f)
            .Mix(Rush(seed, 0.7f, 400, 5000), 0, 0.5f).Reverb(0.9f))
            .On("PC_PowerUp_L3").WithVolume(0.75f),
        new Effect("PowerGlowSmall", 1, _ => Glow(220, 4).Loop()).Between("PC_PowerUp_L1_Start", "PC_PowerUp_L1_Stop", 0.4f).WithVolume(0.2f),
        new Effect("PowerGlowMiddle", 1, _ => Glow(277.2f, 6).Loop()).Between("PC_PowerUp_L2_Start", "PC_PowerUp_L2_Stop", 0.4f).WithVolume(0.22f),
        new Effect("PowerGlowGreat", 1, _ => Glow(329.6f, 9).Loop()).Between("PC_PowerUp_L3_Start", "PC_PowerUp_L3_Stop", 0.4f).WithVolume(0.24f),
        new Effect("PowerLost", 1, _ => Take.Tone(0.45f, 520, 130, 0.5f).Tremolo(14, 0.6f).FadeInOut(0.01f, 0.3f)).On("PC_Gen_PowerUp_Cancel").WithVolume(0.18f),
        new Effect("PowerEmpty", 1, seed => Grains(seed, 1.3f, 14, 420).Mix(Take.Tone(1.3f, 92, 92, 0.8f).Tremolo(3, 0.9f), 0, 0.3f).Loop()).Loop().WithVolume(0.2f),
        new Effect("SpecialSkill", 2, seed => Take.Tone(0.5f, 140, 880, 0.6f).Tremolo(30, 0.5f).FadeInOut(0.05f, 0.2f)
            .Mix(Material.Glass.Strike(1320, seed), 0.42f))
            .On("PC_SpecialSkill_4").WithVolume(0.6f),

        new Effect("CloudIn", 2, seed => Rush(seed, 0.55f, 300, 1300).Mix(Take.Tone(0.5f, 300, 640, 0.1f, 0.03f).FadeInOut(0.15f, 0.25f), 0, 0.4f))
            .On("PC_VO_Cloud_In", "GPE_Cloud_Grab").WithVolume(0.5f) with { StopEvents = [Hush] },
        new Effect("CloudOut", 2, seed => Rush(seed, 0.5f, 1400, 250).Mix(Take.Tone(0.4f, 600, 240, 0.1f, 0.03f).FadeInOut(0.05f, 0.3f), 0, 0.4f))
            .On("PC_VO_Cloud_Out", "GPE_Cloud_Exit").WithVolume(0.45f) with { StopEvents = [Hush] },

        new Effect("Clock_Wind_Lp", 1, seed =>
            Take.Noise(1.8f, seed).BandPass(620, 620, 1.2f).Tremolo(6, 0.5f).Mix(Grains(seed, 1.8f, 30, 3400), 0, 0.6f).Loop())
            .Loop("Clock_Wind_Lp").WithVolume(0.22f),
        new Effect("ClockCrackle", 3, seed => Grains(seed, 0.3f, 34, 3000).Mix(Take.Tone(0.18f, 900, 240, 0.5f).FadeInOut(0.004f, 0.14f), 0, 0.5f))
            .On("Clock_Crackle").WithVolume(0.5f),
        new Effect("ClockBurst", 2, seed => Thump(seed, 74, 0.5f).Mix(Grains(seed, 0.7f, 70, 3600), 0.02f)
            .Mix(Rush(seed, 0.8f, 3800, 500), 0, 0.9f))
            .On("Clock_Burst").WithVolume(0.65f),

        new Effect("BalloonHiccup", 3, seed => Take.Tone(0.11f, 250 + 20 * seed, 620 + 40 * seed, 0.6f).FadeInOut(0.004f, 0.05f)
            .Mix(Material.Glass.Strike(900, seed, 0.3f, 0.1f), 0.1f, 0.4f))
            .On("Borrak_Hiccup").WithVolume(0.55f),
        new Effect("BalloonOut", 2, seed => Take.Tone(0.55f, 340, 90, 0.9f, 0.02f).Tremolo(31, 0.7f).FadeInOut(0.01f, 0.2f)
            .Mix(Rush(seed, 0.5f, 1800, 500), 0, 0.7f))
            .On("Balloon_Out").WithVolume(0.5f),
        new Effect("PaperFlap", 3, seed => Rush(seed, 0.16f, 900, 3200).Mix(Leaves(seed, 0.12f, 12), 0, 0.8f)).On("PaperBird_Flap").WithVolume(0.5f),
        new Effect("PaperPeck", 3, seed => Leaves(seed, 0.08f, 14).Mix(Material.Wood.Strike(1150, seed, 0.6f, 0.1f), 0.05f)).On("PaperBird_Peck").WithVolume(0.5f),

        new Effect("SoulStretch", 3, seed => Take.Tone(0.3f, 165 + seed * 15, 400 + seed * 20, 0.8f, 0.02f).Tremolo(38, 0.5f).FadeInOut(0.03f, 0.1f)
            .LowPass(2200))
            .On("BB_SL_Flex_In").WithVolume(0.4f),
        new Effect("SoulFly", 1, seed => Take.Tone(1.85f, 392, 392, 0.05f, 0.012f).Mix(Take.Tone(1.85f, 590, 590, 0, 0.01f), 0, 0.4f)
            .Mix(Take.Noise(1.85f, seed).BandPass(1900, 1900, 5), 0, 0.8f).Loop())
            .Between("BB_SL_Fly_Start", "BB_SL_Fly_Stop", 0.3f).WithVolume(0.25f),
        new Effect("SoulLand", 3, seed => Take.Tone(0.25f, 210, 85, 0.5f).Decay(0.2f).Mix(Material.Glass.Strike(620, seed, 0.5f, 0.3f), 0, 0.5f))
            .On("BB_SL_Imp_Hvy").WithVolume(0.55f),
        new Effect("SoulTouch", 4, seed => Material.Glass.Strike(1180 + seed * 60, seed, 0.4f, 0.15f)).On("BB_SL_Imp_Lgt").WithVolume(0.3f),
        new Effect("SoulShot1", 1, _ => Shot(587.3f)).On("BB_SL_Shoot_P1").WithVolume(0.45f),
        new Effect("SoulShot2", 1, _ => Shot(740)).On("BB_SL_Shoot_P2").WithVolume(0.45f),
        new Effect("SoulShot3", 1, _ => Shot(880)).On("BB_SL_Shoot_P3").WithVolume(0.45f),
        new Effect("SoulShot4", 1, _ => Shot(1174.7f)).On("BB_SL_Shoot_P4").WithVolume(0.45f),
        new Effect("PC_BB_Gen_Soul_Roll_Lp", 1, seed => Take.Noise(1.65f, seed).BandPass(240, 240, 1.6f).Tremolo(7.3f, 0.8f)
            .Mix(Grains(seed, 1.65f, 22, 1500), 0, 0.7f).Loop())
            .Loop("PC_BB_Gen_Soul_Roll_Lp").WithVolume(0.5f),
        new Effect("SoulInflate", 2, seed => Take.Tone(0.6f, 120, 370, 0.9f).Tremolo(24, 0.4f).FadeInOut(0.1f, 0.15f)
            .Mix(Rush(seed, 0.6f, 500, 1700), 0, 0.8f))
            .On("GPE_SoulGlider_Inflate").WithVolume(0.5f),
    ];

    /// Air, or leaves, rushing by.
    public static Take Rush(int seed, float seconds, float from, float to) =>
        Take.Noise(seconds, seed).BandPass(from, to, 1.6f).FadeInOut(seconds * 0.35f, seconds * 0.6f);

    static Take Grains(int seed, float seconds, int count, float pitch)
    {
        var dice = new Dice(seed);
        var grains = new Take(seconds);
        for (int i = 0; i < count; i++)
            grains.Mix(Take.Noise(0.02f, seed + i).BandPass(pitch * dice.Float(0.7f, 1.5f), pitch, 3).FadeInOut(0.003f, 0.016f),
                dice.Float(0, seconds - 0.03f), dice.Float(0.3f, 1));
        return grains;
    }

    static Take Glow(float pitch, float quiver) =>
        Take.Tone(2.25f, pitch, pitch, 0.1f).Mix(Take.Tone(2.25f, pitch * 1.502f, pitch * 1.502f, 0.05f), 0, 0.6f)
            .Mix(Take.Tone(2.25f, pitch * 4.01f, pitch * 4.01f), 0, 0.15f).Tremolo(quiver, 0.5f);

    static Take Shot(float pitch) =>
        Take.Tone(0.16f, pitch * 2, pitch * 0.75f, 0.3f).FadeInOut(0.004f, 0.12f).Mix(Material.Tine.Strike(pitch, 3, 0.8f, 0.25f), 0.02f, 0.8f);
}
