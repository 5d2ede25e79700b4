namespace Laneway;

public sealed partial class Boss
{
    /// <summary>The guard's clips by name; of several any may come.</summary>
    public sealed record DefaultAnimations
    {
        public string[] introGuard = [];
        public string[] runGuard = [];
        public string[] jumpGuard = [];
        public string[] dodgeLeftGuard = [];
        public string[] dodgeRigthGuard = [];
        public string[] rollGuard = [];
        public string[] catchupGuard = [];
    }
}
