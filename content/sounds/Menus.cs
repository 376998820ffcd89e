using static Brondelix.Content.Sounding.Moves;
using static Brondelix.Content.Sounding.Steps;
using static Brondelix.Content.Sounding.Things;

namespace Brondelix.Content.Sounding;

/// What the screen answers with: small wooden and glass notes that fit the music.
static class Menus
{
    public static IEnumerable<Effect> All =>
    [
        new Effect("MenuMove", 1, _ => Material.Wood.Strike(740, 1, 0.6f, 0.5f)).On("Menu_Switch").OnScreen(0.35f),
        new Effect("MenuMoveSoft", 1, _ => Material.Wood.Strike(988, 2, 0.3f, 0.35f)).On("Menu_Switch_Light").OnScreen(0.25f),
        new Effect("MenuYes", 1, _ => Notes.Run(Material.Bar, "A5 D6", 0.06f, 0.4f)).On("Menu_Validate", "Menu_PVP_Butt_Valid_PC").OnScreen(0.5f),
        new Effect("MenuYesSoft", 1, _ => Material.Bar.Strike(1174.7f, 1, 0.6f, 0.3f)).On("Menu_Validate_Light", "_Evt_Dial_Butt_Skip").OnScreen(0.4f),
        new Effect("MenuNo", 1, _ => Notes.Run(Material.Bar, "A4 E4", 0.07f, 0.35f)).On("Menu_Cancel", "MenuPause_Buttonback", "Menu_PVP_Butt_Back").OnScreen(0.5f),
        new Effect("MenuNoSoft", 1, _ => Material.Wood.Strike(294, 4, 0.4f, 0.8f)).On("Menu_Cancel_Light").OnScreen(0.4f),
        new Effect("Option", 1, _ => Notes.Run(Material.Bamboo, "E6 G6", 0.035f, 0.4f)).On("UI_Menu_Gen_Option_Switch").OnScreen(0.35f),
        new Effect("Volume", 1, _ => Notes.Run(Material.Tine, "D5 A5", 0.09f, 0.4f)).On("UI_Menu_Option_Vol_Music").OnScreen(0.5f) with { Music = 1 },
        new Effect("MapTurn", 3, seed => Paper(seed, 0.22f)).On("UI_Menu_PVP_Map_Switch").OnScreen(0.5f),
        new Effect("PauseIn", 1, seed => Notes.Run(Material.Tine, "A5 F#5 D5", 0.06f, 0.5f).With(Paper(seed, 0.25f), 0, 0.4f)).On("Menu_Pause_Enter", "Menu_Pause_Enter_PVP").OnScreen(0.5f) with { Music = 0.45f },
        new Effect("PauseOut", 1, seed => Notes.Run(Material.Tine, "D5 F#5 A5", 0.05f, 0.35f).With(Paper(seed + 3, 0.16f), 0, 0.3f)).On("Menu_Pause_Exit", "Menu_Pause_Exit_PVP").OnScreen(0.5f) with { Music = 1 },

        new Effect("HeroIn", 1, seed => Rush(seed, 0.25f, 800, 3000).With(Notes.Run(Material.Bar, "D5 G5 B5", 0.06f, 0.5f), 0.08f)).On("UI_PlayerInfo_Enter", "UI_PlayerInfo_Enter_Solo").OnScreen(0.5f),
        new Effect("HeroOut", 1, seed => Rush(seed, 0.25f, 2600, 600).With(Notes.Run(Material.Bar, "B5 G5 D5", 0.05f, 0.3f), 0, 0.8f)).On("UI_PlayerInfo_Exit_Solo").OnScreen(0.45f),
        new Effect("HeroNext", 1, seed => Material.Bamboo.Strike(784, seed, 0.7f, 0.6f).With(Leaves(seed, 0.08f, 4), 0, 0.4f)).On("UI_PlayerInfo_Switch", "Menu_PVP_Switch_PC").OnScreen(0.4f),
        new Effect("HeroChosen", 1, seed => Material.Skin.Strike(147, seed, 1, 0.7f, 0.5f).With(Notes.Run(Material.Bar, "G5 D6", 0.04f, 0.6f), 0.02f, 0.8f)).On("UI_PlayerInfo_Select").OnScreen(0.55f),
        new Effect("NoPower", 1, _ => Take.Tone(0.09f, 175, 165, 0.8f).Swell(0.005f, 0.04f).With(Take.Tone(0.13f, 139, 131, 0.8f).Swell(0.005f, 0.08f), 0.11f)).On("UI_PlayerInfo_TryUsePowerupNoMana").OnScreen(0.45f),

        new Effect("PhotoIn", 1, seed => Material.Wood.Strike(1200, seed, 1, 0.3f).With(Paper(seed, 0.3f), 0.06f, 0.7f)).On("UI_Menu_Photo_Enter").OnScreen(0.45f),
        new Effect("PhotoTaken", 1, seed => Take.Noise(0.03f, seed).Band(4000, 2500).Ring(0.03f).With(Material.Wood.Strike(880, seed, 1.2f, 0.3f), 0.07f, 0.8f).With(Material.Glass.Strike(2349, seed, 0.5f, 0.6f), 0.09f, 0.3f)).On("UI_Menu_Photo").OnScreen(0.55f),
        new Effect("ZoomIn", 1, _ => Take.Tone(0.25f, 500, 900).Quiver(26, 1).Swell(0.02f, 0.1f)).On("UI_Menu_Photo_Zoom_In", "CharacterChooserZoom").OnScreen(0.25f),
        new Effect("ZoomOut", 1, _ => Take.Tone(0.25f, 880, 460).Quiver(26, 1).Swell(0.02f, 0.1f)).On("UI_Menu_Photo_Zoom_Out", "CharacterChooserUnZoom").OnScreen(0.25f),

        new Effect("CoinsCount", 1, _ => CoinShower()).Between("UI_Menu_Score_Coin_Start", "UI_Menu_Score_Coin_Stop", 0.05f).OnScreen(0.35f),
        new Effect("CoinsDone", 1, _ => Notes.Run(Material.Glass, "D6 F#6 A6 D7", 0.06f, 0.7f).Room(0.8f)).On("UI_Menu_Score_Coin_Stop_Win").OnScreen(0.5f),
        new Effect("TimeShown", 1, _ => Notes.Run(Material.Wood, "C6 G5 C6 G5", 0.12f, 0.5f)).On("UI_Menu_Score_Time").OnScreen(0.45f),
        new Effect("Unlocked", 1, seed => Notes.Run(Material.Bar, "G4 B4 D5 G5 B5", 0.08f, 0.8f).With(Notes.Run(Material.Glass, "D6 G6", 0.12f, 0.9f), 0.4f, 0.6f).Room(0.9f)).On("UI_Menu_Gen_Item2_Unlocked", "UI_Scroll_Unlocked", "_Evt_Mus_Elt_06").OnScreen(0.6f),
        new Effect("ScrollOpen", 1, seed => Paper(seed, 0.5f)).On("UI_Scroll_Enter").OnScreen(0.5f),
        new Effect("ScrollBought", 1, seed => Notes.Run(Material.Glass, "E6 B6", 0.07f, 0.4f).With(Paper(seed, 0.3f), 0.1f, 0.6f).With(Material.Skin.Strike(165, seed), 0, 0.5f)).On("UI_Scroll_Buy").OnScreen(0.55f),
        new Effect("ScrollLocked", 1, seed => Material.Wood.Strike(165, seed, 1, 0.8f).With(Material.Wood.Strike(156, seed + 1, 1, 0.8f), 0.12f)).On("UI_Scroll_Locked").OnScreen(0.5f),
        new Effect("SkipOn", 1, seed => Rush(seed, 0.3f, 900, 5000).Quiver(18, 0.6f)).On("UI_Cine_FX_Skip_On").OnScreen(0.4f),
        new Effect("SkipOff", 1, seed => Rush(seed, 0.28f, 5000, 700).Quiver(14, 0.6f)).On("UI_Cine_FX_Skip_Off").OnScreen(0.4f),

        new Effect("ChooserYes", 1, seed => Notes.Run(Material.Bar, "D5 A5 D6", 0.045f, 0.6f).With(Material.Skin.Strike(110, seed, 1, 0.8f, 0.4f), 0, 0.8f)).On("CharacterChooserValidation", "Menu_PVP_PC_Enter").OnScreen(0.55f),
        new Effect("ChooserNo", 1, _ => Notes.Run(Material.Bar, "D5 B4 G4", 0.05f, 0.4f)).On("CharacterChooserCancel", "Menu_PVP_PC_Exit").OnScreen(0.5f),
        new Effect("ChooserNext", 1, seed => Notes.Run(Material.Bamboo, "A5 C6", 0.03f, 0.5f).With(Rush(seed, 0.12f, 2000, 4000), 0, 0.4f)).On("CharacterChooserChangeCharacter").OnScreen(0.4f),
        new Effect("ChooserStart", 1, seed => Drums(seed, 0.09f, 5).With(Notes.Run(Material.Bar, "G4 D5 G5 B5 D6", 0.07f, 0.9f), 0.3f).Room(0.7f)).On("CharacterChooserStartGame").OnScreen(0.65f),

        new Effect("LevelLeave", 1, _ => Notes.Run(Material.Bar, "D5 E5 F#5 A5 D6 F#6", 0.14f, 1.2f).With(Notes.Run(Material.Glass, "D6 F#6 A6 D7", 0.28f, 1.6f), 0.85f, 0.5f).With(Drums(3, 0.14f, 7), 0, 0.8f).Room(1)).On("Game_Map_Exit").OnScreen(0.7f) with { Music = 0 },
        new Effect("GameOver", 1, _ => Notes.Run(Material.Bar, "D5 C5 A4 F4 D4", 0.26f, 1.4f).With(Notes.Run(Material.Skin, "D2 A1 D2", 0.52f, 1.6f), 0, 0.9f).Room(1)).On("Mus_Elt_Map_GameOver", "DeathPvpFinal").OnScreen(0.7f) with { Music = 0 },
        new Effect("FightBegins", 1, seed => Drums(seed, 0.11f, 8).With(Notes.Run(Material.Bamboo, "D4 F4 G4 A4", 0.22f, 1.5f), 0, 0.6f).Room(0.6f)).On("StartWave1").OnScreen(0.6f),
        new Effect("FightGoesOn", 1, seed => Drums(seed + 20, 0.085f, 6).With(Notes.Run(Material.Bamboo, "A4 G4 A4", 0.17f, 1), 0, 0.5f).Room(0.6f)).On("StartWave2", "StartWave3", "StartWave4", "StartWave5", "StartWave6").OnScreen(0.55f),
        new Effect("FightWon", 1, _ => Notes.Run(Material.Bar, "A4 D5 F#5 A5", 0.1f, 1).With(Notes.Run(Material.Glass, "D6 A6", 0.1f, 1.2f), 0.42f, 0.6f).With(Material.Skin.Strike(73.4f, 2, 1, 1.5f, 0.5f), 0.42f, 0.9f).Room(0.9f)).On("_Evt_Fight_Jingle_End", "EndWaves").OnScreen(0.65f),
        new Effect("GameOpens", 1, _ => Notes.Run(Material.Tine, "D4 A4 D5 E5", 0.2f, 1.1f, 0.7f).Room(1)).On("Menu_Start_EnterGame").OnScreen(0.45f),
        new Effect("LevelReady", 1, seed => Notes.Run(Material.Glass, "A5 E6", 0.16f, 0.8f, 0.5f).With(Leaves(seed, 0.5f, 14), 0, 0.3f).Room(0.8f)).On("Game_Map_Init").OnScreen(0.3f),
        new Effect("Loading", 1, seed => Leaves(seed, 1.1f, 60).With(Rush(seed, 1.2f, 500, 2200), 0, 0.5f)).On("Game_Map_Loading").OnScreen(0.5f) with { Music = 0 },
    ];

    static Take CoinShower()
    {
        var shower = new Take(0.8f);
        string[] notes = ["D6", "F#6", "A6", "F#6", "E6", "A6", "B6", "A6"];
        for (int i = 0; i < 8; i++) shower.With(Material.Glass.Strike(Notes.Pitch(notes[i]), i, 0.4f, 0.06f), i * 0.1f);
        return new Take(shower.Samples[..(int)(0.8f * Take.Rate)]);
    }

    static Take Drums(int seed, float apart, int count)
    {
        var drums = new Take(0.01f);
        for (int i = 0; i < count; i++)
            drums.With(Material.Skin.Strike(i % 3 == 0 ? 92 : 138, seed + i, 0.9f, 0.8f, 0.5f), i * apart, 0.5f + 0.5f * i / count);
        return drums;
    }
}
