using static SDL.SDL3;

namespace Brondelix.Desktop;

/// The language that the player's system is set to.
static unsafe class SystemLocale
{
    public static SystemLanguage Read()
    {
        using var locales = SDL_GetPreferredLocales();
        if (locales is null || locales.Count == 0) return SystemLanguage.English;
        return PtrToStringUTF8(locales[0].language) switch
        {
            "zh" => PtrToStringUTF8(locales[0].country) is "TW" or "HK" or "MO" ? SystemLanguage.ChineseTraditional : SystemLanguage.ChineseSimplified,
            "nl" => SystemLanguage.Dutch,
            "fr" => SystemLanguage.French,
            "de" => SystemLanguage.German,
            "it" => SystemLanguage.Italian,
            "ja" => SystemLanguage.Japanese,
            "ko" => SystemLanguage.Korean,
            "pt" => SystemLanguage.Portuguese,
            "ru" => SystemLanguage.Russian,
            "es" => SystemLanguage.Spanish,
            _ => SystemLanguage.English,
        };
    }
}
