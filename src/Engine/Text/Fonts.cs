using System.Globalization;
using System.Text;
using HarfBuzzSharp;
using SkiaSharp;

namespace Engine;

/// <summary>Finds a typeface for every letter: Open Sans, or what the system has for the language.</summary>
public static class Fonts
{
    static readonly Face heavy = Load("OpenSans-ExtraBold");
    static readonly Face light = Load("OpenSans-Bold");
    static readonly Dictionary<SKTypeface, Face> others = [];
    static readonly Dictionary<(string Language, int Letter), Face?> found = [];
    static readonly Lock door = new();
    static readonly PerWorld<string> language = new(() => "en");

    /// <summary>A tag such as "zh-CN" or "hi": the same sign is written differently in Chinese and Japanese.</summary>
    public static string Language
    {
        get => language.Value;
        set => language.Value = value;
    }

    /// <summary>Whether the machine can show a text; a language without letters must not be offered.</summary>
    public static bool CanShow(string text, string language)
    {
        lock (door)
            return text.EnumerateRunes().All(letter => StaysWithLast(letter) || Find(letter.Value, false, language) is not null);
    }

    internal static List<Glyph> Shape(string text, bool light, string language)
    {
        List<Glyph> glyphs = new(text.Length);
        lock (door)
        {
            using var tag = new Language(language);
            Face? face = null;
            var start = 0;
            var at = 0;
            foreach (var letter in text.EnumerateRunes())
            {
                if (face is null || !StaysWithLast(letter))
                {
                    var next = Find(letter.Value, light, language) ?? heavy;
                    if (next != face)
                    {
                        face?.Shape(text, start, at, tag, glyphs);
                        face = next;
                        start = at;
                    }
                }
                at += letter.Utf16SequenceLength;
            }
            face?.Shape(text, start, at, tag, glyphs);
        }
        return glyphs;
    }

    static bool StaysWithLast(Rune letter) =>
        Rune.GetUnicodeCategory(letter)
            is UnicodeCategory.NonSpacingMark
                or UnicodeCategory.SpacingCombiningMark
                or UnicodeCategory.Format
                or UnicodeCategory.SpaceSeparator
                or UnicodeCategory.Control;

    static Face? Find(int letter, bool light, string language)
    {
        var own = light ? Fonts.light : heavy;
        // Chinese and Japanese set these in the middle of a square
        if (own.Has(letter) && !(letter is '…' or '—' or '“' or '”' && language[..2] is "zh" or "ja"))
            return own;
        if (!found.TryGetValue((language, letter), out var face))
        {
            face = Ask(letter, language);
            found[(language, letter)] = face;
        }
        return face;
    }

    static Face? Ask(int letter, string language)
    {
        var style = new SKFontStyle(SKFontStyleWeight.Bold, SKFontStyleWidth.Normal, SKFontStyleSlant.Upright);
        if (SKFontManager.Default.MatchCharacter(FamilyFor(language), style, [language], letter) is not { } typeface)
            return null;
        if (!others.TryGetValue(typeface, out var face))
        {
            face = new(typeface);
            others[typeface] = face;
        }
        return face;
    }

    /// <summary>macOS asks no more than the first typeface that comes to its mind, whatever the language.</summary>
    static string? FamilyFor(string language) =>
        !OperatingSystem.IsMacOS() ? null
        : language switch
        {
            "ja" => "Hiragino Sans",
            "zh-CN" => "PingFang SC",
            "zh-TW" => "PingFang TC",
            _ => null,
        };

    static Face Load(string name) =>
        new(SKTypeface.FromFile(Path.Combine(AppContext.BaseDirectory, "fonts", name + ".ttf")), isOwn: true);
}
