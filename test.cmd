@echo off
rem Builds everything and passes the tests.
cd /d "%~dp0"
dotnet test --nologo %*
