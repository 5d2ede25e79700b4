using System.Reflection;
using SkiaSharp;
using Xunit.Sdk;

namespace Tests;

/// <summary>A case whose letters come from a typeface of the system: its first value is a language, or a text in Arabic.</summary>
sealed class LetterDataAttribute : DataAttribute
{
    readonly object[] data;

    public LetterDataAttribute(params object[] data)
    {
        this.data = data;
        var face = (string)data[0] switch
        {
            "ja" => "Noto Sans CJK JP",
            "zh-TW" => "Noto Sans CJK TC",
            "zh-CN" or "zh-Hans-CN" => "Noto Sans CJK SC",
            "hi" or "hi-IN" => "Noto Sans Devanagari",
            _ => "Noto Sans Arabic",
        };
        if (!SKFontManager.Default.FontFamilies.Contains(face))
            Skip = $"Needs the typeface {face}: ./test installs it on Debian and its relatives.";
    }

    public override IEnumerable<object[]> GetData(MethodInfo testMethod) => [data];
}
