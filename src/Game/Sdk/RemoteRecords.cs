using System.Text.Json.Serialization;

namespace Laneway;

/// <summary>Reads records of the remote configuration: what a text leaves out keeps its default.</summary>
[JsonSerializable(typeof(InterOld))]
[JsonSerializable(typeof(GlobalFrequencyControl))]
[JsonSerializable(typeof(InterGameOver))]
sealed partial class RemoteRecords : JsonSerializerContext;
