namespace Service;

/// <summary>When something runs: from its start until just before its end, in UTC.</summary>
readonly record struct Span(DateTime Start, DateTime End)
{
    public bool Has(DateTime now) => Start <= now && now < End;
}
