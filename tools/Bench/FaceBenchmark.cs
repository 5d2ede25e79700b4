using BenchmarkDotNet.Attributes;
using SkiaSharp;

namespace Bench;

/// <summary>A face is painted when it is first seen.</summary>
public class FaceBenchmark
{
    readonly SKSurface surface = SKSurface.Create(new SKImageInfo(150, 150));
    readonly Model figure = Contents.Catalog.Model("Models/Figures/slick")!;

    [Benchmark]
    public void Paint() => Art.Portrait.Of(figure).Paint(surface.Canvas, new(150, 150));
}
