using System.Net;

namespace Tests;

public sealed class WebTests
{
    [Fact]
    public void AnswersComeInALaterFrameAndFailuresAreNone()
    {
        using var world = new World();
        Web.Use(new Server());
        List<string?> answers = [];
        Web.Get("http://game/hello", answers.Add);
        Web.Get("http://game/missing", answers.Add);
        Web.Get("http://game/down", answers.Add);
        Web.Get("no address", answers.Add);
        Web.Post("http://game/echo", [("b", "1 & 2"), ("a", "漢"), ("b", "")], answers.Add);
        Web.GetBytes("http://game/hello", bytes => answers.Add(bytes!.Length.ToString()));
        Assert.Empty(answers);
        world.Step();
        Assert.Equal(["Grüße", null, null, null, "b=1+%26+2&a=%E6%BC%A2&b=", "7"], answers);
    }

    [Fact]
    public void WithoutAServerNothingIsReached()
    {
        using var world = new World();
        var answer = "none yet";
        Web.Get("http://localhost", text => answer = text);
        world.Step();
        Assert.Null(answer);
    }

    sealed class Server : HttpMessageHandler
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancel) =>
            request.RequestUri!.AbsolutePath switch
            {
                "/hello" => Answer(new StringContent("Grüße")),
                "/echo" => Answer(request.Content!),
                "/missing" => Task.FromResult(new HttpResponseMessage(HttpStatusCode.NotFound) { Content = new StringContent("no") }),
                _ => throw new HttpRequestException("down"),
            };

        static Task<HttpResponseMessage> Answer(HttpContent content) => Task.FromResult(new HttpResponseMessage { Content = content });
    }
}
