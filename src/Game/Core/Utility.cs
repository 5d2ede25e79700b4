namespace Laneway;

/// <summary>Small work on numbers and objects.</summary>
public static class Utility
{
    /// <summary>With all that hangs below it.</summary>
    public static void SetLayerRecursively(Node node, int layer)
    {
        node.Layer = layer;
        foreach (var child in node.Children)
            SetLayerRecursively(child, layer);
    }

    /// <summary>Without the sign; 0 has one.</summary>
    public static int NumberOfDigits(int number)
    {
        var digits = 1;
        for (number /= 10; number != 0; number /= 10)
            digits++;
        return digits;
    }

    /// <summary>Below 0 when the left version is older. A missing part counts as 0.</summary>
    public static int CompareVersions(string left, string right)
    {
        var one = Globals.convertAllStringToInt(left.Split('.'));
        var other = Globals.convertAllStringToInt(right.Split('.'));
        for (var i = 0; i < Math.Max(one.Length, other.Length); i++)
            if (one.ElementAtOrDefault(i) - other.ElementAtOrDefault(i) is not 0 and var difference)
                return difference;
        return 0;
    }
}
