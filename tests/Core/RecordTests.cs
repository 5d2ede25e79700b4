using System.Reflection;

namespace Tests;

public sealed class RecordTests
{
    /// <summary>A record writes all its public properties: one of its own kind would do so without end, and take the game along.</summary>
    [Fact]
    public void NoRecordHoldsAnotherOneOfItsKindAsAProperty()
    {
        Assembly[] all = [typeof(World).Assembly, typeof(Art.Pose).Assembly, typeof(Service.InGameService).Assembly, typeof(Game).Assembly];
        var endless =
            from type in all.SelectMany(static assembly => assembly.GetTypes())
            where type.GetMethod("PrintMembers", BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.DeclaredOnly) is not null
            from property in type.GetProperties(BindingFlags.Instance | BindingFlags.Public)
            where property.PropertyType == type
            select $"{type.Name}.{property.Name}";
        Assert.Empty(endless);
    }
}
