using Bench;
using BenchmarkDotNet.Columns;
using BenchmarkDotNet.Configs;
using BenchmarkDotNet.Diagnosers;
using BenchmarkDotNet.Exporters;
using BenchmarkDotNet.Filters;
using BenchmarkDotNet.Jobs;
using BenchmarkDotNet.Loggers;
using BenchmarkDotNet.Running;
using BenchmarkDotNet.Toolchains.InProcess.NoEmit;
using Perfolizer.Horology;

if (ColdStart.Run(args) || Monitors.Run(args) || WindowCosts.Run(args) || ScreenCosts.Run(args) || RunCosts.Run(args) || StageCosts.Run(args)
    || RunLengths.Run(args) || Difficulties.Run(args) || Bench.Wardrobe.Run(args) || Days.Run(args) || Deeds.Run(args) || Walks.Run(args)
    || Bench.Poses.Run(args))
    return;

// In this process and for a short time each: all of them take two minutes, and medians bear a busy machine.
var job = Job
    .Default.WithToolchain(InProcessNoEmitToolchain.Instance)
    .WithIterationTime(TimeInterval.FromMilliseconds(100))
    .WithWarmupCount(5)
    .WithIterationCount(20);
var config = ManualConfig
    .CreateEmpty()
    .AddJob(job)
    .AddLogger(ConsoleLogger.Default)
    .AddColumnProvider(DefaultColumnProviders.Instance)
    .AddColumn(StatisticColumn.Median, StatisticColumn.Min)
    .AddDiagnoser(MemoryDiagnoser.Default)
    .AddExporter(MarkdownExporter.GitHub)
    .WithOptions(ConfigOptions.JoinSummary)
    .HideColumns("Error", "StdDev", "Gen0", "Gen1", "Gen2");
if (!StreetBenchmark.IsPossible)
    config.AddFilter(new SimpleFilter(benchmark => benchmark.Descriptor.Type != typeof(StreetBenchmark)));
BenchmarkSwitcher.FromAssembly(typeof(FrameBenchmark).Assembly).Run(args is [] ? ["--filter", "*"] : args, config);
