namespace Tests;

/// <summary>Services that answer as a test wants and remember what the game asked of them.</summary>
sealed class ScriptedPlatform : IPlatform
{
    public Dictionary<string, object> Answers { get; } = [];
    public List<string> Calls { get; } = [];

    public int Count(string method) => Calls.Count(call => call.StartsWith(method + "(", StringComparison.Ordinal));

    public object? Call(string method, ReadOnlySpan<object?> arguments)
    {
        Calls.Add($"{method}({string.Join(", ", arguments.ToArray().Select(static argument => argument ?? "null"))})");
        return Answers.GetValueOrDefault(arguments is [string key, ..] && Answers.ContainsKey(key) ? key : method);
    }
}
